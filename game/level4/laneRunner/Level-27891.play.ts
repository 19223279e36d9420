import { choosing } from '../../level/flyingPanel/flyingPanel.play.ts';

export const { win, lose } = choosing(['right', 'left', 'left', 'right', 'left', 'join']);
