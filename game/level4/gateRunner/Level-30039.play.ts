/*
 * Exports one won and two lost playthroughs from one seven-wall route.
 */
import { runsOf, walls } from './run.play.ts';

export const { win, lose, loseByCatching } = runsOf(walls(7, 'neither', 'open'));
