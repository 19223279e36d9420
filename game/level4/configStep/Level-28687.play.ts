import type { Play } from '../../../player/player.ts';
import type scene from './Level-28687.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const area of [1, 2, 3, 4, 5, 6] as const) await player.drag(`gold${area}`, `area_${area}`);
  await player.drag('huzi', 'area_5'); // the cup needs no beard
  await player.wait(0.5);
  await player.drag('huzi', 'area_7');
  await player.drag('gold7', 'area_8');
  await player.swipe('maozi', 'up');
  await player.drag('gold8', 'area_10');
};

/** The inspector comes in while everything still looks honest. */
export const lose: Level = async player => {
  await player.drag('gold8', 'area_10');
  await player.revive();
  await win(player);
};
