// Reads the scenes of levels.

import { dirname } from 'node:path';
import { withoutDoubles } from './doubles.ts';
import { placesOf, sceneOfLevel } from './files.ts';
import type { LevelScene } from './kit/scene.ts';

/** The folder of a level: those in one play alike. */
export const familyOf = (id: number): string => dirname(sceneOfLevel(id) ?? '');

/**
 * The scene of a level, or nothing if there is no such level. A class
 * in a file Level-N.ts comes before the one that the scene names.
 */
export async function sceneOf(id: number): Promise<LevelScene | undefined> {
  const place = sceneOfLevel(id);
  if (!place) return undefined;
  const module = await import(/* @vite-ignore */ `../game/${place}`);
  const written = module.default as LevelScene;
  const { game, tip } = written;
  const scene: LevelScene = { ...written, game: withoutDoubles(game), ...(tip && { tip: withoutDoubles(tip) }) };
  if (scene.id !== id) throw new Error(`game/${place} says that it is level ${scene.id}`);
  const hasOwnCode = placesOf(`Level-${id}.ts`).length > 0;
  if (!hasOwnCode && !scene.component)
    throw new Error(
      `nothing plays level ${id}: its scene names no "component", and beside it there is no Level-${id}.ts`,
    );
  return hasOwnCode ? { ...scene, component: `Level-${id}` } : scene;
}
