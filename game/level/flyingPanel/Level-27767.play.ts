/*
 * Turns the nine right moves, in step order, into a winning and a losing run.
 */
import { choosing } from './flyingPanel.play.ts';

export const { win, lose } = choosing(['right', 'left', 'right', 'left', 'right', 'left', 'right', 'left', 'join']);
