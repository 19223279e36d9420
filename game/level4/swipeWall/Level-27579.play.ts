import { choosing } from '../../level/flyingPanel/flyingPanel.play.ts';

export const { win, lose } = choosing([
  'right',
  'left',
  'right',
  'right',
  'left',
  'right',
  'merge',
  'right',
  'merge',
  'doubleRight, right',
]);
