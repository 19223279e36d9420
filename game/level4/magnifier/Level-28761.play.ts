/*
 * Builds one winning and two losing plays from a single list of checks.
 */
import type scene from './Level-28761.scene.ts';
import { judgePlays } from './underGlass.play.ts';

/**
 * The first number repeats the scene's right for that check, and the others are the areas to look
 * at: 321 is check 3, person 2, secret 1. Both lists must change together. The last check expects
 * 2, which is neither of the two pupils' indexes 0 and 1.
 */
export const { win, lose, loseEarly } = judgePlays<typeof scene>(
  [0, 111, 121],
  [1, 211, 221],
  [0, 311, 321],
  [1, 411, 421],
  [0, 511, 521],
  [0, 611, 621],
  [2, 711, 721],
);
