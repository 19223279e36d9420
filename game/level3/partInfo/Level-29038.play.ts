import type { Play } from '../../../player/player.ts';
import type scene from './Level-29038.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.drag('ren8', 'wei1'); // in grandfather's place
  await player.drag('ren1', 'wei1'); // no room there
  await player.drag('ren8', 'wei8');
  for (let id = 1; id <= 7; id++) await player.drag(`ren${id}`, `wei${id}`);
};
