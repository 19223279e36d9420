import { choosing, slipping, type Way } from '../../level/flyingPanel/flyingPanel.play.ts';

const WAYS: readonly Way[] = ['left', 'left', 'right', 'left', 'left', 'right', 'left', 'right'];

export const { win, lose } = choosing(WAYS);
/** He is handsome, and smells of insect spray. */
export const loseByScent = slipping(WAYS, 7);
