import type { Play } from '../../../player/player.ts';
import type scene from './Level-29218.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const area of [1, 2, 3, 4, 5, 6] as const) await player.drag(`gold${area}`, `area_${area}`);
  await player.swipe('toufa', 'left');
  await player.tap('yigui');
  await player.drag('baomihua', 'area_8');
  await player.drag('gold7', 'area_9');
  await player.drag('gold8', 'area_10');
};

/** The press finds the same fairy as ever. */
export const lose: Level = async player => {
  await player.drag('gold8', 'area_10');
  await player.revive();
  await win(player);
};
