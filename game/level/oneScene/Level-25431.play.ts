import type { Play } from '../../../player/player.ts';
import type scene from './Level-25431.scene.ts';

type Level = Play<typeof scene>;

/** By the first character of each sign those that come off it. */
const SIGNS: Readonly<Record<string, readonly number[]>> = { 别: [1], 停: [1, 2], 小: [1, 2], 按: [4], 千: [] };
const READING_SECONDS = 0.5;

/** Whoever presses at once, again and again, presses for the sign before. */
const press =
  (sign: string, letters = SIGNS[sign]!, drags = false): Level =>
  async player => {
    await player.until(() => player.reads('zi1' as never) === sign, `the sign "${sign}…" does not come`);
    await player.wait(READING_SECONDS);
    for (const letter of letters) {
      if (drags) await player.drag(`zi${letter}` as never, 'wei');
      else await player.tap(`zi${letter}` as never);
    }
    await player.tap('anniu');
  };

export const win: Level = async player => {
  for (const sign of Object.keys(SIGNS)) await press(sign)(player);
};

/** Nobody can leave a red button alone; many drag the characters; and at the last sign the hand takes one off by habit. */
export const winByTrying: Level = async player => {
  await press('别', [])(player);
  for (const sign of Object.keys(SIGNS)) await press(sign, sign === '千' ? [5] : undefined, true)(player);
  await press('千', [5])(player); // hung up again
};
