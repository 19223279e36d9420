// What the tables tell of each level. For this its scene is drawn, which takes long for all of them: it is kept until the scene changes.

import { join } from 'node:path';
import { keeper } from './cache.ts';
import { GAME, levelIds, sceneOfLevel } from './files.ts';
import type { LevelScene } from './kit/scene.ts';

const keep = keeper();
const filesOf = (id: number) => [import.meta.filename, join(GAME, sceneOfLevel(id)!)];

async function read(id: number): Promise<string> {
  const scene: LevelScene = (await import(/* @vite-ignore */ `../game/${sceneOfLevel(id)}`)).default;
  const { name, title, levelType, TipsType, TimerNum, PassText, closes, lines, tip } = scene;
  const told = { id, name, title, levelType, TipsType, TimerNum, PassText, closes, lines };
  return JSON.stringify({ ...told, game: {}, ...(tip && { tip: {} }) } satisfies LevelScene);
}

/** The levels, without what is seen and heard in them. */
export const outlines = (ids: readonly number[] = levelIds()): Promise<LevelScene[]> =>
  Promise.all(ids.map(async id => JSON.parse(await keep(filesOf(id), () => read(id)))));

/** The levels that have not been read since they changed. */
export async function unread(): Promise<number[]> {
  const ids = levelIds();
  const nothing = () => Promise.reject();
  const found = await Promise.allSettled(ids.map(id => keep(filesOf(id), nothing)));
  return ids.filter((_, i) => found[i]!.status === 'rejected');
}
