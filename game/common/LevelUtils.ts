// The second set of helpers: its random numbers include the upper end.

import { fisherYatesShuffle, getRandomInt as randomBelow } from './LevelUtil.ts';

export const shuffle = fisherYatesShuffle;

/** From `min` to `max`, both included. */
export const getRandomInt = (min: number, max: number): number => randomBelow(min, max + 1);
