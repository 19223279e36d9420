// Finds the code behind the component names of prefabs by its file name. This is for Node; `game/modules.ts` does it in a
// browser.

import type { ComponentClass } from '../engine/prefab.ts';
import '../engine/widgets/index.ts'; // prefabs may name them
import { placesOf } from '../workshop/files.ts';

/** The class of a module: its default export, or the export that is named like the file. */
export async function findModule(name: string): Promise<ComponentClass> {
  const [place, second] = placesOf(`${name}.ts`);
  if (!place) throw new Error(`there is no ${name}.ts in game/`);
  if (second) throw new Error(`the name "${name}" fits two files, game/${place} and game/${second}: rename one`);
  const module = await import(/* @vite-ignore */ `../game/${place}`);
  const found = module.default ?? module[name];
  if (!found) throw new Error(`game/${place} exports no class: it needs a default export, or one named ${name}`);
  return found;
}
