// The code behind the component names of prefabs, found by file name.

import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { ComponentClass } from '../engine/prefab.ts';
import '../engine/widgets/index.ts'; // prefabs may name them

const GAME = join(import.meta.dirname, '../game');
const NO_MODULE = /\.(scene|play|test|d)\.ts$/;

let places: Map<string, string[]> | undefined;

function findPlaces(): Map<string, string[]> {
  const found = new Map<string, string[]>();
  for (const file of readdirSync(GAME, { recursive: true, encoding: 'utf8' })) {
    if (!file.endsWith('.ts') || NO_MODULE.test(file)) continue;
    const name = basename(file, '.ts');
    found.set(name, [...(found.get(name) ?? []), file.replaceAll('\\', '/')]);
  }
  return found;
}

/** The class of a module: its default export, or the export that is named like the file. */
export async function findModule(name: string): Promise<ComponentClass> {
  places ??= findPlaces();
  const [place, second] = places.get(name) ?? [];
  if (!place) throw new Error(`there is no ${name}.ts in game/`);
  if (second) throw new Error(`the name "${name}" fits two files, game/${place} and game/${second}: rename one`);
  const module = await import(/* @vite-ignore */ `../game/${place}`);
  const found = module.default ?? module[name];
  if (!found) throw new Error(`game/${place} exports no class: it needs a default export, or one named ${name}`);
  return found;
}
