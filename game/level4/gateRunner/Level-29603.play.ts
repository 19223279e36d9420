/*
 * Exports scripted playthroughs, two of them losses, built on seven-wall routes.
 */
import { runs, runsOf, walls } from './runs.play.ts';

export const { win, lose, loseByCatching } = runsOf(walls(7, 'neither', 'open'));
export const winByTakingAll = runs(walls(7));
