// The code behind the component names of prefabs: a player downloads only what the levels that he plays need.

import { clock } from '../engine/clock.ts';
import type { ComponentClass } from '../engine/prefab.ts';
import '../engine/widgets/index.ts'; // prefabs may name them
import type { Module } from './levelModules.ts';

const modules = import.meta.glob<Module>([
  './**/*.ts',
  '!./**/*.{scene,play,test,d}.ts',
  '!./{main,package}.ts',
  '!./{modules,levelModules}.ts',
  '!./level*/**/*.ts',
]);
const namesOf = (modules: Readonly<Record<string, () => Promise<Module>>>) =>
  new Map(Object.entries(modules).map(([path, load]) => [path.slice(path.lastIndexOf('/') + 1, -3), load]));
const byName = namesOf(modules);
let levels: typeof byName | undefined;

/** Code that has not come by then is asked for anew, and the player hears that the line is bad. */
const PATIENCE_MS = 20_000;

/** The class of a module: its default export, or the export that is named like the file. */
export const findModule = (name: string): Promise<ComponentClass> => clock.within(PATIENCE_MS, find(name));

async function find(name: string): Promise<ComponentClass> {
  if (!byName.has(name)) levels ??= namesOf((await import('./levelModules.ts')).levels);
  const module = await (byName.get(name) ?? levels?.get(name))?.();
  const found = module?.default ?? module?.[name];
  if (!found) throw new Error(module ? `${name}.ts exports no class` : `there is no module ${name}.ts`);
  return found;
}
