// npm run photo -- 29908: photographs levels on their way through each walkthrough, one sheet for each, into photos/,
// and their picture in the list.

import { mkdir, writeFile } from 'node:fs/promises';
import { join, relative } from 'node:path';
import { createServer } from 'vite';
import { sceneOf } from '../workshop/levels.ts';
import { thumbnail } from '../workshop/thumbnail.ts';
import { openBrowser } from './browser.mjs';
import type { Theatre } from './page/main.ts';

declare const window: { theatre: Theatre };

const PHOTOS = join(import.meta.dirname, '../photos');

const levels = process.argv.slice(2).map(Number);
if (levels.length === 0 || levels.some(Number.isNaN)) {
  console.error('Which level? npm run photo -- 29908');
  process.exit(1);
}
await mkdir(PHOTOS, { recursive: true });
const server = await createServer({ logLevel: 'error', server: { port: 0, hmr: false, watch: null } });
await server.listen();
const browser = await openBrowser();
try {
  const page = await browser.newPage();
  page.on('pageerror', error => console.error(error.message));
  await page.goto(`${server.resolvedUrls!.local[0]}tools/page/`);
  await page.waitForFunction(() => 'theatre' in window, undefined, { timeout: 60_000 });
  for (const level of levels) {
    const plays = await page.evaluate(level => window.theatre.plays(level), level);
    if (plays.length === 0) {
      console.error(`${level}: no such level, or it has no walkthrough`);
      process.exitCode = 1;
    }
    const scene = await sceneOf(level);
    if (scene) await writeFile(join(PHOTOS, `${level}-list.png`), await thumbnail(scene));
    for (const play of plays) {
      const { sheet, problem } = await page.evaluate(([level, play]) => window.theatre.film(level, play), [
        level,
        play,
      ] as const);
      const file = join(PHOTOS, `${level}-${play}.png`);
      await writeFile(file, Buffer.from(sheet, 'base64'));
      console.log(relative(process.cwd(), file) + (problem ? `  ✗ ${problem}` : ''));
      if (problem) process.exitCode = 1;
    }
  }
} finally {
  await browser.close();
  await server.close();
}
