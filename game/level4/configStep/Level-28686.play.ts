import type { Play } from '../../../player/player.ts';
import type scene from './Level-28686.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const area of [1, 2, 3, 4, 5, 6, 7, 8, 9] as const) await player.drag(`gold${area}`, `area_${area}`);
  await player.drag('new_5', 'area_10');
  await player.drag('quantao', 'area_11');
  await player.drag('gold10', 'area_12');
};

/** The door is opened while the blackboard still speaks of maths. */
export const lose: Level = async player => {
  await player.drag('gold1', 'area_1');
  await player.drag('gold2', 'area_12');
};
