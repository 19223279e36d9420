/*
 * Plays the level with one choice for each of seven walls.
 */
import { runs, runsOf, walls } from './run.play.ts';

export const { win, lose, loseByCatching } = runsOf(['item1', 'item1', 'item1', 'neither', 'item1', 'neither', 'open']);
export const winByTakingAll = runs(walls(7));
