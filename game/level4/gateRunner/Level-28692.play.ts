import { strictly } from './strictRun.play.ts';

export const win = strictly(['item1', 'item1', 'item1', 'neither', 'item1', 'neither', 'both']);
/** Whoever breathes in need not jump, and both walls with something else to do are right as well. */
export const winByBreathing = strictly(['item1', 'item1', 'item1', 'item1', 'item1', 'item1', 'item1']);

/** A milk tea. */
export const lose = strictly(['item1', 'item1', 'item1', 'neither', 'item1', 'neither', 'both'], 2);
export const loseInTheLift = strictly(['item1', 'item1', 'item2', 'neither', 'item1', 'neither', 'item1']);
/** There is something to choose at most of the walls. */
export const loseByRunningOn = strictly(['item1', 'neither', 'item1', 'neither', 'item1', 'neither', 'item1']);
