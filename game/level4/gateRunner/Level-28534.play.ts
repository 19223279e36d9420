import { runs, runsOf, walls } from './run.play.ts';

export const { win, lose, loseByCatching } = runsOf(walls(5, 'openAndTake'));
/** The march stands behind the sad song, and is taken there by whoever hasn't heard of it. */
export const winByChance = runs(walls(5));
