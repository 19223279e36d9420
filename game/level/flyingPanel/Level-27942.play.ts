/*
 * Turns one way per panel into a winning and a losing run.
 */
import { choosing } from './flyingPanel.play.ts';

export const { win, lose } = choosing(['right', 'right', 'left', 'right', 'right', 'left', 'left', 'away']);
