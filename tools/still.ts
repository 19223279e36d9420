// npm run still -- 29908: a level as it waits for the first touch, and beside it all places that can be touched.
// More words change what is seen: 7 (after seven steps), +food -cat (shown, hidden), girl=cry (acts), girl+hat (wears).
// npm run still -- 29908 0 4 9: several moments side by side.
// npm run still -- propBox: all levels of a family.

import { mkdirSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { pagesOf, STILL_SCALE, still } from '../player/camera.ts';
import { findPlays, levelsNamed } from '../player/levels.ts';

const PHOTOS = join(import.meta.dirname, '../photos');

const [first = '', ...words] = process.argv.slice(2);
const levels = levelsNamed(first);
if (levels.length === 0) {
  console.error('Which level? npm run still -- 29908, and if you like: 7 (steps), +food, -cat, girl=cry, girl+hat');
  process.exit(1);
}
const isNumber = (word: string) => /^\d+$/.test(word);
const moments = words.filter(isNumber).map(Number);
const wishes = words.filter(word => !isNumber(word));
const SMALL = 0.5;

async function show(level: number): Promise<void> {
  const play = (await findPlays(level))?.win;
  const isSeries = moments.length > 1;
  const scale = isSeries ? SMALL : STILL_SCALE;
  const photos = [];
  for (const steps of moments.length > 0 ? moments : [0]) {
    const [seen, places] = await still(level, wishes, play, steps, scale);
    photos.push(seen!, ...(isSeries ? [] : [places!]));
  }
  const [page] = pagesOf(photos, isSeries ? 4 : 2, 2, scale);
  const file = join(PHOTOS, `${level}-still.png`);
  writeFileSync(file, await page!);
  console.log(relative(process.cwd(), file));
}

mkdirSync(PHOTOS, { recursive: true });
try {
  for (const level of levels) await show(level);
  process.exit();
} catch (error) {
  console.error(`✗ ${(error as Error).message}`);
  process.exit(1);
}
