import { choosing } from '../../level/flyingPanel/flyingPanel.play.ts';

export const { win, lose } = choosing(['left', 'left', 'right', 'left', 'left', 'right', 'left', 'right']);
