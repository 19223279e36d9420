// What the tables tell of each level. For this its scene is drawn, which takes long for all of them: it is kept until the scene changes.

import { readFileSync } from 'node:fs';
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

/** Set while other processes read the levels: until they are done, the text of a scene tells most. */
export const areBeingRead = () => process.env.LEVELS_ARE_BEING_READ === 'yes';

/** What the text of a scene says of the level. What its family adds is missing. */
export function glanceAt(id: number): string {
  const text = readFileSync(join(GAME, sceneOfLevel(id)!), 'utf8');
  const rows = text.matchAll(/^( {2,4})(name|levelType|TipsType|TimerNum): (?:'(.*)'|(\d+)),$/gm);
  const outerLast = [...rows].sort(([, one], [, other]) => other!.length - one!.length); // parts of the scene have names, too
  const said = Object.fromEntries(outerLast.map(([, , row, words, number]) => [row, words ?? Number(number)]));
  return JSON.stringify({ id, name: '', ...said, ...(/^ {2}tip[:,]/m.test(text) && { tip: {} }), lines: {}, game: {} });
}

/** The levels, without what is seen and heard in them. */
export const outlines = (ids: readonly number[] = levelIds()): Promise<LevelScene[]> =>
  Promise.all(
    ids.map(async id => {
      const known = keep(filesOf(id), () => (areBeingRead() ? Promise.reject() : read(id)));
      return JSON.parse(await (areBeingRead() ? known.catch(() => glanceAt(id)) : known));
    }),
  );

/** The levels that have not been read since they changed. */
export async function unread(): Promise<number[]> {
  const ids = levelIds();
  const nothing = () => Promise.reject();
  const found = await Promise.allSettled(ids.map(id => keep(filesOf(id), nothing)));
  return ids.filter((_, i) => found[i]!.status === 'rejected');
}
