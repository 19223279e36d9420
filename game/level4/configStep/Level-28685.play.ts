import type { Play } from '../../../player/player.ts';
import type scene from './Level-28685.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const area of [1, 2, 3, 4] as const) await player.drag(`gold${area}`, `area_${area}`);
  await player.tap('laozhong'); // only its hands can be pushed
  await player.swipe('laozhong', 'left');
  for (const area of [6, 7, 8, 9] as const) await player.drag(`gold${area}`, `area_${area}`);
  await player.drag('gold5', 'area_10');
};

/** The door is opened to a woman of seventy, though she has asked not to. */
export const lose: Level = async player => {
  await player.drag('gold5', 'area_10');
  await player.revive();
  await win(player);
};
