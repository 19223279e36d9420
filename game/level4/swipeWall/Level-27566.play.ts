import { choosing } from '../../level/flyingPanel/flyingPanel.play.ts';

export const { win, lose } = choosing([
  'right',
  'right',
  'left',
  'right',
  'left',
  'right',
  'left',
  'right',
  'merge',
  'right',
  'double, left',
]);
