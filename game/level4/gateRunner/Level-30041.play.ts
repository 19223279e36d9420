/*
 * Exports three scripted six-wall playthroughs; the lost one takes item2 once.
 */
import { runs, walls } from './run.play.ts';

export const win = runs(walls(6, 'use man'));
export const winWithFish = runs(walls(6));
export const lose = runs(['item1', 'item2', 'item1', 'item1', 'item1', 'item1']);
