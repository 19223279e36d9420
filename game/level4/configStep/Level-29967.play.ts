/*
 * Plays the level to its win, with each opener and each red pen or cheese before the step that
 * waits for it.
 */
import { doorPlays } from './doorCheck.play.ts';
import type scene from './Level-29967.scene.ts';

export const { win } = doorPlays<typeof scene>(
  1,
  p => p.swipe('shubao', 'up'),
  ['hongbi', 20],
  2,
  ['nailao', 30],
  3,
  p => p.swipe('tanzi', 'down'),
  4,
  p => p.doubleTap('hua'),
  5,
  p => p.doubleTap('shouji'),
  p => p.tap('jiao'),
  6,
  7,
  8,
  9,
  10,
  p => p.doubleTap('dianshi'),
  11,
  12,
);
