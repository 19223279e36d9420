/*
 * Plays the level to a win, either directly or after three misses and a revival.
 */
import type { Play } from '../../../player/player.ts';
import { findAll } from './findTargets.play.ts';
import type scene from './Level-31192.scene.ts';

type Level = Play<typeof scene>;

const follow: Level = async player => {
  // The directions match the gestures in COVERED. Covers go first, as findAll taps only what it
  // can see.
  for (const name of ['stone', 'hat', 'tree'] as const) await player.swipe(`${name}Cover`, 'up');
  for (const name of ['pumpkin', 'leaf', 'branch', 'nest', 'web'] as const) await player.swipe(`${name}Cover`, 'down');
  await findAll(player);
};

export const win: Level = follow;

/** Three taps on nothing. */
export const lose: Level = async player => {
  for (let tap = 0; tap < 3; tap++) {
    await player.slide([-20, -600], [-20, -600]);
    await player.wait(1);
  }
  await player.revive();
  await follow(player);
};
