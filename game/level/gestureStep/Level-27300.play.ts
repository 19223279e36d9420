/*
 * Plays the level to its win: each child not yet right goes to his place, then rain and snow are
 * fetched. Children count from 1, places from 0.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27300.scene.ts';

export const win: Play<typeof scene> = async player => {
  for (const i of [1, 2, 3, 4, 5, 6, 7, 8] as const) {
    if (!player.sees(`right${i}`)) await player.drag(`move${i}`, `place${i - 1}`);
    await player.wait(0.6);
  }
  await player.drag('hat', 'LSlide3');
  await player.swipe('LSlide3', 'left');
  await player.drag('hat', 'area3');
  await player.drag('rainHat', 'move3');
  await player.doubleTap('sky');
  await player.drag('snowflake', 'move6');
};
