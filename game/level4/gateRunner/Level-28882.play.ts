import { runs, runsOf, walls } from './run.play.ts';

export const { win, lose, loseByCatching } = runsOf(walls(6, 'use wall'));
export const loseWithToothpicks = runs(walls(6));
export const loseWithTape = runs(walls(6, 'item2'));
