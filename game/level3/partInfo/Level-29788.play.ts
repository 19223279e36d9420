import type { Play } from '../../../player/player.ts';
import type scene from './Level-29788.scene.ts';

type Level = Play<typeof scene>;

/** From the top of the heap. */
export const win: Level = async player => {
  for (const [i, area] of ([1, 2, 3, 4, 5, 6, 8, 9, 10, 11] as const).entries()) {
    await player.drag(`gold${11 - i}`, `area_${area}`);
  }
  await player.tap('gui');
  await player.drag('gold1', 'area_7');
};
