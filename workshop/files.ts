// The files in game/ by their names, by which levels, screens and classes are found.

import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';

export const GAME = join(import.meta.dirname, '../game');

const places = new Map<string, string[]>();
for (const file of readdirSync(GAME, { recursive: true, encoding: 'utf8' })) {
  const name = basename(file);
  places.set(name, [...(places.get(name) ?? []), file.replaceAll('\\', '/')]);
}

/** Where the files of this name lie: one, unless somebody has given it twice. */
export const placesOf = (name: string): readonly string[] => places.get(name) ?? [];

/** What the pattern captures of each name that fits. */
export const namesLike = (pattern: RegExp): string[] =>
  [...places.keys()].flatMap(name => pattern.exec(name)?.[1] ?? []);

/** The levels that have a scene. */
export const levelIds = (): number[] =>
  namesLike(/^Level-(\d+)\.scene\.ts$/)
    .map(Number)
    .sort((a, b) => a - b);

/** Where the scene of a level lies. */
export const sceneOfLevel = (id: number): string | undefined => placesOf(`Level-${id}.scene.ts`)[0];
