// Finds the screens by their files: popup_setView.scene.ts is the prefab of `popup_setView`.

import { type Compiled, compileScreen } from './compile.ts';
import { namesLike, placesOf } from './files.ts';
import type { Thing } from './kit/scene.ts';
import { tipOfLevel } from './tips.ts';

const SCREEN = /^(?!Level-)([\w-]+)\.scene\.ts$/;

/** Tips lie beside the levels. */
const isTip = (name: string) => name.startsWith('vulko_qiv_tip');
const pathOf = (name: string) => `prefab/${isTip(name) ? 'tips/' : ''}${name}`;

/** Where a screen's prefab can be asked for; its files lie beside it. */
export const addressesOf = (name: string): string[] =>
  (isTip(name) ? ['level'] : ['local', 'local2']).map(bundle => `bundle/${bundle}/${pathOf(name)}`);

const compiled = new Map<string, Promise<Compiled | undefined>>();

/** A screen's prefab and the recipes of its files; nothing when there is no such screen. */
export function screenFiles(name: string): Promise<Compiled | undefined> {
  if (!compiled.has(name)) compiled.set(name, read(name));
  return compiled.get(name)!;
}

async function read(name: string): Promise<Compiled | undefined> {
  const [place] = placesOf(`${name}.scene.ts`);
  // Scene parts that families share have the same ending, but are no screens: nothing of them is a default.
  const look: Thing | undefined = place
    ? (await import(/* @vite-ignore */ `../game/${place}`)).default
    : await tipOfLevel(name);
  return look && compileScreen(pathOf(name), look, name);
}

export async function screenNames(): Promise<string[]> {
  const names = await Promise.all(namesLike(SCREEN).map(async name => ((await screenFiles(name)) ? [name] : [])));
  return names.flat();
}
