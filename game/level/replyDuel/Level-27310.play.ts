/*
 * Plays the school level by taps and one swipe, once without a mistake and once with a wrong
 * second pick.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-27310.scene.ts';

type Level = Play<typeof scene>;

const from =
  (first: number): Level =>
  async player => {
    for (let step = first; step <= 6; step++) await player.tap('c1');
    // The seventh step takes no reply; it is solved by pulling down the backboard.
    await player.swipe('boardBox', 'down');
  };

export const win = from(1);

/** Looking for jackets finds nothing but jackets. */
export const lose: Level = async player => {
  await player.tap('c1');
  await player.tap('c2');
  // The loss comes at the end, so the remaining steps must still be played, from the third on.
  await from(3)(player);
};
