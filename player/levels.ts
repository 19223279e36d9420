// Finds the levels' walkthroughs by their files.

import { basename, dirname } from 'node:path';
import { namesLike, placesOf } from '../workshop/files.ts';
import type { Play } from './player.ts';

const placeOf = (level: number) => placesOf(`Level-${level}.play.ts`)[0];

export const everyLevel = (): number[] => namesLike(/^Level-(\d+)\.play\.ts$/).map(Number);

/** The levels that a word names: one by its number, or all in the folder of a family. */
export const levelsNamed = (word: string): number[] =>
  /^\d+$/.test(word) ? [Number(word)] : everyLevel().filter(level => basename(dirname(placeOf(level)!)) === word);

/** The walkthroughs of a level by name, or nothing if there is no such level. */
export async function findPlays(level: number): Promise<Readonly<Record<string, Play>> | undefined> {
  const place = placeOf(level);
  return place === undefined ? undefined : ((await import(`../game/${place}`)) as Record<string, Play>);
}
