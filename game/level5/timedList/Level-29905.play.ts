import type { Play } from '../../../player/player.ts';
import type scene from './Level-29905.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (let id = 1; id <= 15; id++) {
    await player.drag(`item${id}` as 'item1', `place${id}` as 'place1');
    await player.wait(0.4);
  }
};
