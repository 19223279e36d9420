/*
 * Builds the winning play, the losing one and a single slip from one list.
 */
import { choosing, slipping, type Way } from '../../level/flyingPanel/flyingPanel.play.ts';

/**
 * Has to follow the answers in the scene; 'away' opens the third choice.
 */
const WAYS: readonly Way[] = ['right', 'left', 'left', 'right', 'left', 'right', 'away'];

export const { win, lose } = choosing(WAYS);
/** Only her hair is wrong. */
export const loseInBlack = slipping(WAYS, 1);
