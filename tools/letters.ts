// The files of a page's font: the letters of what is seen before the first touch, those of what comes next, and all others.

import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Source } from '../servers/index.ts';
import { FONT, fontFaces, fontLicence, gameFont } from '../workshop/font.ts';
import { FIRST_LEVELS } from '../workshop/order.ts';
import { tables } from '../workshop/tables.ts';

/** A player leafs through the names of so many levels at once. */
const NEXT_NAMES = 60;
const FIRST_SCREENS = /prefab\/(?:splashScene|mainScene|mainPageView|levelView)\.json$/;
/** Small print, screens for developers and on other hosts, and what lies behind several taps. */
const READ_LATER = /privacyPolicy|levelPreview|debugView|huaweiLogin|favorite|addHome|inGame|invite|exchange|loveShop/i;
const LATIN = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('');

interface Chunk {
  readonly name: string;
  readonly code: string;
}

/** The console has letters of its own. */
const withoutConsole = (code: string) => code.replace(/console\.\w+\((?:[^()]|\([^()]*\))*\)/g, '');
export const lettersOf = (...texts: readonly string[]) => [...new Set(LATIN + texts.join(''))].sort().join('');
const without = (letters: string, others: string) => [...letters].filter(letter => !others.includes(letter)).join('');

/** The names of the first levels. */
async function namesOf(count: number): Promise<string> {
  const { type1, level_config } = await tables();
  const line = Object.values(type1!).map(({ BaseID }) => BaseID);
  const listed = Object.values(level_config!).filter(({ BaseID }) => line.slice(0, count).includes(BaseID));
  return listed.map(({ Name }) => Name).join('');
}

/** What the page itself says, also where no game comes, and what stands on the first screens. */
async function firstLetters(screens: readonly string[]): Promise<string> {
  const { type_config } = await tables();
  const page = ['index.html', 'game/main.ts'].map(file => readFile(join(import.meta.dirname, '..', file), 'utf8'));
  const texts = (await Promise.all(page)).map(text => text.replace(/\/\/.*|\/\*.*?\*\//g, ''));
  const letters = lettersOf(...texts, ...screens, await namesOf(FIRST_LEVELS.length), JSON.stringify(type_config));
  return letters.replace(/[A-Za-z]/g, ''); // nothing is written in them there
}

/** All that is said around the first level, and in it. */
async function nextLetters(files: Source, screens: readonly string[], chunks: readonly Chunk[]): Promise<string> {
  const { type1, task } = await tables();
  const level = await files(`bundle/level/prefab/level/vulko_qiv_level${type1!['1']!.BaseID}.json`);
  const shell = chunks.filter(({ name }) => !/^(?:level|stagecraft)/i.test(name) && !READ_LATER.test(name));
  const names = await namesOf(NEXT_NAMES);
  return lettersOf(
    `${level}`,
    names,
    JSON.stringify(task),
    ...screens,
    ...shell.map(({ code }) => withoutConsole(code)),
  );
}

/** The font's files by their paths. `paths` are those of all screens, and `all` has every letter of the game. */
export async function fontFiles(
  files: Source,
  paths: readonly string[],
  chunks: readonly Chunk[],
  all: string,
): Promise<ReadonlyMap<string, Uint8Array | string>> {
  const read = (wanted: readonly string[]) => Promise.all(wanted.map(async path => `${await files(path)}`));
  const screens = paths.filter(path => /^bundle\/local\/prefab\/\w+\.json$/.test(path) && !READ_LATER.test(path));
  const first = await firstLetters(await read(screens.filter(path => FIRST_SCREENS.test(path))));
  const next = without(await nextLetters(files, await read(screens), chunks), first);
  const rest = without(lettersOf(all, ...chunks.map(({ code }) => code)), first + next);
  return new Map<string, Uint8Array | string>([
    [FONT.first, await gameFont(first)],
    [FONT.next, await gameFont(next)],
    [FONT.rest, await gameFont(rest)],
    [FONT.faces, fontFaces(first, next)],
    ['font/LICENSE.txt', await fontLicence()],
  ]);
}
