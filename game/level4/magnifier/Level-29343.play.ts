/*
 * Plays the five traffic stops to a win, to a loss and to an early loss from one table of verdicts
 * and proofs. Single stops are replaced by their number, counted from 1.
 */
import type scene from './Level-29343.scene.ts';
import { type Check, finalPlay } from './underGlass.play.ts';

/**
 * Index 0 is the button that holds the driver, right at all five stops. The last digit counts the
 * things in the order in which `stop` lists them: five goods, then `chui` as 6 and `zheng` as 7,
 * hence `416:chui`. The sock in the second row is optional, since Santa's stop needs no proof; the
 * last three rows carry the proof their stop demands.
 */
const checks: readonly Check[] = [[0], [0, '212:wa'], [0, '313:dai'], [0, '416:chui'], [0, '517:zheng']];

/**
 * Follows the table at each stop, with no override.
 */
export const win = finalPlay<typeof scene>(checks);
/**
 * Letting Santa go at stop 2 is the only wrong verdict. Stop 5 is written out by hand but still
 * answered rightly: the phone goes to the driver, the licence card is tapped, and only then the
 * button.
 */
export const lose = finalPlay<typeof scene>(checks, {
  2: player => player.tap('choose2'),
  5: async player => {
    await player.drag('tool_zheng', 'spot517');
    await player.tap('jiazhao');
    await player.tap('choose1');
  },
});

/** From the third one on nobody is held without a reason. */
export const loseEarly = finalPlay<typeof scene>(checks, { 4: player => player.tap('choose1') });
