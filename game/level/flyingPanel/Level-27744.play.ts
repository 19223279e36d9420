/*
 * Turns the eight right moves, in step order, into a winning and a losing run.
 */
import { choosing } from './flyingPanel.play.ts';

export const { win, lose } = choosing(['left', 'right', 'left', 'left', 'right', 'left', 'right', 'join']);
