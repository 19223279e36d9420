import { choosing } from './flyingPanel.play.ts';

export const { win, lose } = choosing([
  'left',
  'right',
  'left',
  'right',
  'left',
  'right',
  'right',
  'left',
  'join',
  'split',
]);
