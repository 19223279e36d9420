/*
 * Gives the winning and losing runs for a level of five walls.
 */
import { runsOf, walls } from './runs.play.ts';

export const { win, lose, loseByCatching } = runsOf(walls(5));
