/*
 * Scripts a win, a loss and an early loss for the five consorts from one shared table of verdicts
 * and finds.
 */
import type scene from './Level-29240.scene.ts';
import { judgePlays } from './underGlass.play.ts';

/**
 * A row is one check: first the index of the right button, equal to that check's `right` in the
 * scene, then the spots to look at. A spot number is made of check, person and secret, so 412 is
 * the fourth check, its first person, second secret, the neck. Adding or removing a secret or a
 * check in the scene has to be followed here.
 */
export const { win, lose, loseEarly } = judgePlays<typeof scene>(
  [0, 111, 112, 113],
  [0, 211, 212, 213],
  [0, 311, 312, 313],
  [0, 411, 412, 413],
  [0, 511, 512, 513],
);
