// One version of the game for the bench: its code is built, and its files are made when a page asks for them.

import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build, type Rolldown } from 'vite';
import { folder, serve } from '../servers/index.ts';
import { FONT, gameFont } from '../workshop/font.ts';
import { make } from '../workshop/index.ts';
import { addressesOf, screenNames } from '../workshop/screens.ts';
import { fontFiles } from './letters.ts';

const ROOT = join(import.meta.dirname, '..');
process.chdir(ROOT);
const place = await mkdtemp(join(tmpdir(), 'site-'));
const [game, tools] = [join(place, 'game'), join(place, 'tools')];
const { output } = (await build({ root: ROOT, logLevel: 'error', build: { outDir: game } })) as Rolldown.RolldownOutput;
const input = ['index', 'guided'].map(page => join(ROOT, `tools/page/${page}.html`));
await build({ root: ROOT, logLevel: 'error', build: { outDir: tools, rolldownOptions: { input } } });

const chunks = output.filter(file => file.type === 'chunk');
const screens = (await screenNames()).flatMap(addressesOf).map(address => `${address}.json`);
const fonts = new Map([...(await fontFiles(make, screens, chunks, '')), [FONT.rest, await gameFont()]]);
const [built, measured] = [folder(game), folder(tools)];
const made = new Map<string, ReturnType<typeof make>>();
const site = await serve(async path => {
  const file = fonts.get(path) ?? (await built(path)) ?? (await measured(path));
  if (file === undefined && !made.has(path)) made.set(path, make(path));
  return file ?? made.get(path);
});
process.send?.(site.address);
console.log(site.address);
process.on('disconnect', async () => {
  await site.close();
  await rm(place, { recursive: true });
  process.exit();
});
