/*
 * Turns a table of seven rows, one per teacher in the scene, into a winning and a losing play,
 * with the shared helper doing the work.
 */
import type scene from './Level-28531.scene.ts';
import { judgePlays } from './underGlass.play.ts';

/**
 * A row starts with the `right` of its check, here 0 for all seven, and goes on with the secrets
 * to find. The digits are check, person, secret: 612 is the second secret of the one person in the
 * sixth check. A suffix names the gesture, so '711:down' matches `by: 'down'` on the suit, which
 * has to go before 712 underneath it. Reordering checks or secrets in the scene means changing
 * these numbers too.
 */
export const { win, lose } = judgePlays<typeof scene>(
  [0, 111, 112],
  [0, 211, 212],
  [0, 311, 312],
  [0, 411, 412],
  [0, 511, 512],
  [0, 611, 612],
  [0, '711:down', 712],
);
