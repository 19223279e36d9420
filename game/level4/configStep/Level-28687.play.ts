import type { Play } from '../../../player/player.ts';
import type scene from './Level-28687.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const area of [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const) await player.drag(`gold${area}`, `area_${area}`);
  await player.drag('yaoshi', 'area_11');
  await player.drag('gold11', 'area_12');
};

/** The policeman comes in while everything still looks honest. */
export const lose: Level = async player => {
  await player.drag('gold11', 'area_12');
  await player.revive();
  await win(player);
};
