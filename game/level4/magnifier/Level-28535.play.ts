/*
 * Builds three plays from one table of seven suitors: a win, a loss, and a loss that comes early.
 * A row holds the right answer and the secrets in the order they are opened, and the shared helper
 * turns the rows into moves.
 */
import type scene from './Level-28535.scene.ts';
import { judgePlays } from './underGlass.play.ts';

/**
 * The leading 1 or 0 repeats `right` in the scene: 0 for the second and fifth suitor, who may
 * stay, and 1 for the five who are sent off. A suffix is the secret's `by`, either a tool (`shui`,
 * `tang`) or a gesture (`right`, `left`, `tap`). The order within a row matters: 413 washes the
 * face before 414 looks at it again, and 613 brings out the phone that 614 taps before 615 can see
 * through the chat.
 */
export const { win, lose, loseEarly } = judgePlays<typeof scene>(
  [1, 111, 112, 113],
  [0, 211, 212, 213],
  [1, 311, 312, 313],
  [1, 411, 412, '413:shui', 414],
  [0, 511, 512, '513:right', 514],
  [1, 611, 612, '613:left', '614:tap', 615],
  [1, '711:tang', 712],
);
