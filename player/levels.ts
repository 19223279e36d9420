// Finds the levels' walkthroughs by their files.

import { readdirSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import type { Play } from './player.ts';

const GAME = join(import.meta.dirname, '../game');

let places: Map<number, string> | undefined;

function findFiles(): Map<number, string> {
  const found = new Map<number, string>();
  for (const file of readdirSync(GAME, { recursive: true, encoding: 'utf8' })) {
    const id = /^Level-(\d+)\.play\.ts$/.exec(basename(file))?.[1];
    if (id) found.set(Number(id), file.replaceAll('\\', '/'));
  }
  return found;
}

/** The levels that a word names: by a number, or by the folder of a family. Nothing where there is no such folder. */
export function levelsNamed(word: string): number[] {
  if (/^\d+$/.test(word)) return [Number(word)];
  places ??= findFiles();
  return [...places].flatMap(([level, place]) => (basename(dirname(place)) === word ? level : []));
}
export function everyLevel(): number[] {
  places ??= findFiles();
  return [...places.keys()];
}

/** The walkthroughs of a level by name, or nothing if there is no such level. */
export async function findPlays(level: number): Promise<Readonly<Record<string, Play>> | undefined> {
  places ??= findFiles();
  const place = places.get(level);
  return place === undefined ? undefined : ((await import(`../game/${place}`)) as Record<string, Play>);
}
