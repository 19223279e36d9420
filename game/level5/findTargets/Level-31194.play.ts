/*
 * Plays the level to a win, directly or after three misses and a revival.
 */
import type { Play } from '../../../player/player.ts';
import { findAll } from './findTargets.play.ts';
import type scene from './Level-31194.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await findAll(player);
  // The reader target starts hidden, so its cover gets a tap of its own.
  await player.tap('readerCover');
};

/** Three taps that miss, and everything is as before. */
export const lose: Level = async player => {
  for (const x of [-60, 0, 60]) {
    await player.slide([x, 330], [x, 330]);
    await player.wait(2);
  }
  await player.revive();
  await win(player);
};
