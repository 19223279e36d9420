import { choosing } from '../../level/flyingPanel/flyingPanel.play.ts';

export const { win, lose } = choosing(['left', 'left', 'left', 'right', 'right', 'right', 'left', 'left', 'left']);
