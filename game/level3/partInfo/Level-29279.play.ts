import type { Play } from '../../../player/player.ts';
import type scene from './Level-29279.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.tap('windowBox');
  await player.hold('tvNode');
  await player.tap('holeBox');
  for (const [i, area] of ([2, 1, 3, 8, 9, 6, 11, 5, 4, 7, 10] as const).entries())
    await player.drag(`gold${11 - i}`, `area_${area}`);
};

/** One lies in the fridge, and somebody gets none. */
export const lose: Level = async player => {
  await player.tap('windowBox');
  await player.hold('tvNode');
  await player.tap('holeBox');
  for (const [i, area] of ([12, 2, 1, 3, 8, 9, 6, 11, 5, 4, 7] as const).entries())
    await player.drag(`gold${11 - i}`, `area_${area}`);
};

/** Who gives her a second one and then goes on as before has none for the last. */
export const loseHalfway: Level = async player => {
  await player.tap('windowBox');
  await player.hold('tvNode');
  await player.tap('holeBox');
  for (const [i, area] of ([2, 2, 1, 3, 8, 9, 6, 11, 5, 4, 7] as const).entries())
    await player.drag(`gold${11 - i}`, `area_${area}`);
};

export const mother: Level = async player => {
  for (let i = 11; i > 0; i--) await player.drag(`gold${i}`, 'area_2');
};
