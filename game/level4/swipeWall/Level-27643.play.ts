import { choosing, slipping, type Way } from '../../level/flyingPanel/flyingPanel.play.ts';

const WAYS: readonly Way[] = ['left', 'left', 'left', 'right', 'right', 'right', 'left', 'left', 'left'];

export const { win, lose } = choosing(WAYS);
/** Nothing on it can be eaten. */
export const loseUnfinished = slipping(WAYS, 1);
