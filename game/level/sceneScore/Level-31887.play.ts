/*
 * Plays the birthday photo to its win, fault by fault in the order of the scene's list. That order
 * matters in one place: `pose` opens `pocket`, and `pocket` opens `candles`.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-31887.scene.ts';

export const win: Play<typeof scene> = async player => {
  await player.tap('face');
  await player.swipe('orange', 'down');
  await player.hold('shirt');
  await player.doubleTap('legs');
  await player.swipe('phone', 'down');
  await player.swipe('pose', 'up');
  await player.tap('beard');
  await player.swipe('pocket', 'right');
  // What is dragged here is the lighter that came out of the pocket.
  await player.drag('candles', 'cake');
  await player.swipe('hat', 'down');
  await player.swipe('squat', 'down');
  await player.swipe('socks', 'right');
  await player.doubleTap('cloud');
  await player.doubleTap('dog');
};
