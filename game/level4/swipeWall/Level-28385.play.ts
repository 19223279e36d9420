import { choosing } from '../../level/flyingPanel/flyingPanel.play.ts';

export const { win, lose } = choosing(['left', 'right', 'right', 'left', 'left', 'right', 'split']);
