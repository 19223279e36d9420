/*
 * Builds win and lose from six ways, one per step.
 */
import { choosing } from '../../level/flyingPanel/flyingPanel.play.ts';

export const { win, lose } = choosing(['first', 'first', 'first', 'first', 'first', 'merge']);
