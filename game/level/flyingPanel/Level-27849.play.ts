/*
 * Builds a winning and a losing run from one way per panel.
 */
import { choosing } from './flyingPanel.play.ts';

const WAYS = ['right', 'left', 'left', 'right', 'left', 'right', 'left', 'right', 'left', 'join'] as const;

export const { win, lose } = choosing(WAYS);
