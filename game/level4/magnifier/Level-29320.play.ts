/*
 * Plays the night shift to its end along one shared table of checks: once without a mistake, and
 * three times with a single check played differently. The override is keyed by the check's number,
 * counted from 1.
 */
import type scene from './Level-29320.scene.ts';
import { type Check, finalPlay } from './underGlass.play.ts';

/**
 * Each row holds the right button's index and then the finds as spot and tool, so `415:sha` is the
 * gauze on the fifth secret of check 4. The third row says `none` because no button is right
 * there: the tap on the telephone, 314, settles it. In the fourth row the order matters, as the
 * sheet has to be off and the gauze found before the hand can be dressed.
 */
const checks: readonly Check[] = [
  [0, '111:up', '112:ting'],
  [1, '211:up', '212:ting', '213:jing'],
  ['none', '311:up', '314:tap'],
  [1, '411:up', '414:down', '415:sha'],
];
/**
 * No override, so each check goes as its row says.
 */
export const win = finalPlay<typeof scene>(checks);
/**
 * The second man is alive, index 1 or `choose2`, so `choose1` is the wrong verdict on him.
 */
export const lose = finalPlay<typeof scene>(checks, { 2: player => player.tap('choose1') });
/**
 * The third check has two buttons but `right: 2`, so pressing one of them instead of telephoning
 * is a mistake.
 */
export const loseByButton = finalPlay<typeof scene>(checks, { 3: player => player.tap('choose2') });
/** He is alive, and his hand hurts. */
export const loseEarly = finalPlay<typeof scene>(checks, { 4: player => player.tap('choose2') });
