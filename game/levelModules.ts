// The code of the levels by its place. The list alone is long, so it comes with the first level.

import type { ComponentClass } from '../engine/prefab.ts';

export type Module = Readonly<Record<string, ComponentClass | undefined>>;

export const levels = import.meta.glob<Module>(['./level*/**/*.ts', '!./**/*.{scene,play,test,d}.ts']);
