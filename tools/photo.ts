// npm run photo -- 29908: every line and every touch of a level's walkthrough, on pages in photos/.
// npm run photo -- 29908 lose 5: another walkthrough, from its fifth step on.

import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { film, listPicture, pagesOf } from '../player/camera.ts';
import { findPlays } from '../player/levels.ts';

const PHOTOS = join(import.meta.dirname, '../photos');
const SMALLEST_LEVEL = 10_000;

const words = process.argv.slice(2);
const numbers = words.map(Number).filter(number => !Number.isNaN(number));
const levels = numbers.filter(number => number >= SMALLEST_LEVEL);
const from = numbers.find(number => number < SMALLEST_LEVEL) ?? 0;
const named = words.filter(word => Number.isNaN(Number(word)));
if (levels.length === 0) {
  console.error('Which level? npm run photo -- 29908, and if you like: lose, 5 (from that step on)');
  process.exit(1);
}

mkdirSync(PHOTOS, { recursive: true });
for (const level of levels) {
  const plays = (await findPlays(level)) ?? {};
  for (const name of named.length > 0 ? named : ['win']) {
    const play = plays[name];
    if (!play) {
      console.error(`✗ ${level} has no walkthrough "${name}", only ${Object.keys(plays).join(', ') || 'none'}`);
      process.exitCode = 1;
      continue;
    }
    const { photos, problem } = await film(level, play, from);
    if (from === 0 && name === 'win') photos.unshift(await listPicture(level));
    const title = `${level}-${name}`;
    for (const old of readdirSync(PHOTOS)) if (old.startsWith(`${title}-`)) rmSync(join(PHOTOS, old));
    for (const [i, page] of pagesOf(photos).entries()) {
      const file = join(PHOTOS, `${title}-${i + 1}.png`);
      writeFileSync(file, await page);
      console.log(relative(process.cwd(), file));
    }
    if (problem) {
      console.log(`✗ ${problem}`);
      process.exitCode = 1;
    }
  }
}
process.exit();
