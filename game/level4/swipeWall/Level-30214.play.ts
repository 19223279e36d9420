import { choosing } from '../../level/flyingPanel/flyingPanel.play.ts';

export const { win, lose } = choosing(['right', 'right', 'right', 'left', 'right', 'merge']);
