import type { Play } from '../../../player/player.ts';
import type scene from './Level-28065.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('propBox_9', 'area_9'); // too early
  for (const id of [1, 2, 3, 4, 5, 8, 9] as const) await player.drag(`propBox_${id}`, `area_${id}`);
  await player.drag('propBox_10', 'area_8');
  await player.hold('fan');
  await player.doubleTap('lightBox');
};
