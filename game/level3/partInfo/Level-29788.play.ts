/*
 * Wins the cat level: nine cats go to areas 1 to 9, the dancer moves on to the stage, and door and
 * wardrobe are opened before the last four cats need them.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29788.scene.ts';

type Level = Play<typeof scene>;

/** From the top of the heap. */
export const win: Level = async player => {
  for (const [i, area] of ([1, 2, 3, 4, 5, 6, 7, 8, 9] as const).entries()) {
    await player.drag(`gold${13 - i}`, `area_${area}`);
  }
  await player.drag('danceBox', 'danceNode');
  await player.doubleTap('doorBox');
  for (const [i, area] of ([10, 11, 13] as const).entries()) await player.drag(`gold${4 - i}`, `area_${area}`);
  await player.doubleTap('closetDoorBox');
  await player.drag('gold1', 'area_12');
};
