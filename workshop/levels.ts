// Finds the levels by their files and reads their scenes.

import { existsSync, readdirSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import { withoutDoubles } from './doubles.ts';
import type { LevelScene } from './kit/scene.ts';

const GAME = join(import.meta.dirname, '../game');

function files(ending: string): Map<number, string> {
  const found = new Map<number, string>();
  for (const file of readdirSync(GAME, { recursive: true, encoding: 'utf8' })) {
    const id = new RegExp(`^Level-(\\d+)\\.${ending}\\.ts$`).exec(basename(file))?.[1];
    if (id) found.set(Number(id), file.replaceAll('\\', '/'));
  }
  return new Map([...found].sort(([a], [b]) => a - b));
}

/** The levels that have a scene. */
export const levelIds = (): number[] => [...files('scene').keys()];

export const sceneFiles = (): string[] => [...files('scene').values()].map(file => join(GAME, file));

let places: Map<number, string> | undefined;

/** The folder of a level: those in one play alike. */
export const familyOf = (id: number): string => {
  places ??= files('scene');
  return dirname(places.get(id) ?? '');
};

/**
 * The scene of a level, or nothing if there is no such level. A class
 * in a file Level-N.ts comes before the one that the scene names.
 */
export async function sceneOf(id: number): Promise<LevelScene | undefined> {
  if (!places?.has(id)) places = files('scene');
  const place = places.get(id);
  if (!place || !existsSync(join(GAME, place))) return undefined;
  const module = await import(/* @vite-ignore */ `../game/${place}`);
  const written = module.default as LevelScene;
  const { game, tip } = written;
  const scene: LevelScene = { ...written, game: withoutDoubles(game), ...(tip && { tip: withoutDoubles(tip) }) };
  if (scene.id !== id) throw new Error(`game/${place} says that it is level ${scene.id}`);
  const hasOwnCode = existsSync(join(GAME, place.replace('.scene.ts', '.ts')));
  if (!hasOwnCode && !scene.component)
    throw new Error(
      `nothing plays level ${id}: its scene names no "component", and beside it there is no Level-${id}.ts`,
    );
  return hasOwnCode ? { ...scene, component: `Level-${id}` } : scene;
}
