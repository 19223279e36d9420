import { runs, runsOf, walls } from './run.play.ts';

export const { win, lose, loseByCatching } = runsOf(['item1', 'item1', 'item1', 'neither', 'item1', 'neither', 'open']);
/** Breathing in saves the jump, and both walls with something else to do are right as well. */
export const winByBreathing = runs(walls(7));

/** There is something to choose at most of the walls. */
export const loseByRunningOn = runs(['item1', 'neither', 'item1', 'neither', 'item1', 'neither', 'item1']);
