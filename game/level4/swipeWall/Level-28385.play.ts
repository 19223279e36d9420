import { choosing, slipping, type Way } from '../../level/flyingPanel/flyingPanel.play.ts';

const WAYS: readonly Way[] = ['first', 'first', 'first', 'first', 'first', 'first', 'carry'];

export const { win, lose } = choosing(WAYS);
/** She can move well, but for her boots. */
export const loseArmed = slipping(WAYS, 3);
/** She takes the helper, and the wall stands. */
export const loseWithHelper = slipping(WAYS, 7);
