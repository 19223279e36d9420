/*
 * Plays the level through: trousers, head, face in that order, and the door last.
 */
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-29624.scene.ts';

export const { win, lose, loseAtOnce } = finalDoorPlays<typeof scene>(
  1,
  2,
  3,
  4,
  5,
  6,
  7,
  8,
  9,
  10,
  p => p.swipe('old_11', 'down'),
  12,
  14,
  15,
  13,
);
