/*
 * Wins by finding all that shows, and loses by five missed taps, the number the scene allows.
 */
import type { Play } from '../../../player/player.ts';
import { findAll } from './findTargets.play.ts';
import type scene from './Level-31197.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = findAll;

export const lose: Level = async player => {
  for (const x of [-60, -30, 0, 30, 60]) {
    await player.slide([x, 330], [x, 330]);
    await player.wait(2);
  }
};
