/*
 * Makes the level's winning and losing plays from one ordered list of moves, checked against its
 * scene.
 */
import { finalDoorPlays } from './doorCheck.play.ts';
import type scene from './Level-29885.scene.ts';

/**
 * The swipe precedes the sweater, which lies behind the wardrobe door. The house door is 12, yet
 * comes last.
 */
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
  p => p.swipe('yigui', 'right'),
  ['yi', 11],
  13,
  14,
  15,
  12,
);
