import { choosing } from '../../level/flyingPanel/flyingPanel.play.ts';

export const { win, lose } = choosing(['left', 'right', 'left', 'left', 'right', 'right', 'left', 'split', 'merge']);
