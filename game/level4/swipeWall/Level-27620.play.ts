import { choosing, slipping, type Way } from '../../level/flyingPanel/flyingPanel.play.ts';

const WAYS: readonly Way[] = ['right', 'left', 'left', 'right', 'left', 'right', 'double, left', 'awayRight, right'];

export const { win, lose } = choosing(WAYS);
/** All four are hers, and she has soot on her face. */
export const loseAmongFriends = slipping(WAYS, 2);
