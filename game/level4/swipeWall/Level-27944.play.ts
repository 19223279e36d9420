/*
 * Derives win and lose from one list of eight ways, in step order.
 */
import { choosing } from '../../level/flyingPanel/flyingPanel.play.ts';

export const { win, lose } = choosing(['right', 'left', 'right', 'left', 'right', 'left', 'double, left', 'left']);
