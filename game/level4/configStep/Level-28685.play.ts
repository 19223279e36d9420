import type { Play } from '../../../player/player.ts';
import type scene from './Level-28685.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const area of [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] as const) await player.drag(`gold${area}`, `area_${area}`);
  await player.drag('jiafa', 'area_13'); // black hair over such wrinkles: not yet
  await player.drag('mianshuang', 'area_12');
  await player.drag('jiafa', 'area_13');
  await player.drag('qunzi', 'area_14');
  await player.drag('gold12', 'area_15');
};

/** The door is opened to a woman of seventy, though she has asked not to. */
export const lose: Level = async player => {
  await player.drag('gold12', 'area_15');
  await player.revive();
  await win(player);
};
