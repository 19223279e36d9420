// npm start: plays the game in a browser. What you change shows after a reload.
// "npm start 29908" opens a level, "npm start phone" also reaches phones in the same network, "npm start built" shows dist/,
// "npm start WX" plays on a stand-in of that host: any name in game/SdkConfig.ts will do.

import { existsSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { createServer, type ViteDevServer } from 'vite';
import { runtimeOf } from '../game/MyPlatform/runtimes.ts';
import { standIn } from '../servers/hosts/ids.ts';
import { folder, serve } from '../servers/index.ts';
import { FIRST_LEVELS } from '../workshop/order.ts';
import { unread } from '../workshop/outlines.ts';
import { onAllCores } from './cores.ts';
import { progress } from './progress.ts';
import type { Share } from './ready.ts';
import { failAt, TARGETS } from './targets.ts';

const words = process.argv.slice(2);
const level = words.find(word => /^\d+$/.test(word));
const target = TARGETS.find(name => words.includes(name));
const OTHERS = ['phone', 'built'];
const unknown = words.find(word => !/^\d+$/.test(word) && ![target, ...OTHERS].includes(word));
if (unknown) failAt(unknown, OTHERS);
if (target) Object.assign(process.env, standIn(target));
/** Its package runs without a page, on a phone that is one. */
const host = target && words.includes('built') ? runtimeOf(target) : undefined;

/** A page reads so many changed levels by itself, and soon. */
const FEW = 50;
const BATCH = 8;

/** Does the work on all cores, and tells how far it is. */
async function readyOnAllCores(what: string, jobs: readonly Share[], cores?: number): Promise<void> {
  const goOn = progress(what, jobs.length);
  await onAllCores<Share, void>({
    file: join(import.meta.dirname, 'ready.ts'),
    does: 'readAndDraw',
    jobs,
    cores,
    patienceSeconds: 300,
    tell: goOn, // the page tells what is wrong
  });
}

const inBatches = <T>(all: readonly T[], size: number) =>
  Array.from({ length: Math.ceil(all.length / size) }, (_, i) => all.slice(i * size, (i + 1) * size));

/** On a fresh clone all cores draw what the first page shows, and read the levels while somebody plays already. */
async function getReady(starting: Promise<ViteDevServer>): Promise<() => Promise<void>> {
  const levels = await unread();
  if (levels.length <= FEW) return async () => {};
  process.env.LEVELS_ARE_BEING_READ = 'yes';
  const { firstFiles, make } = (await (
    await starting
  ).ssrLoadModule('/workshop/index.ts')) as typeof import('../workshop/index.ts');
  const paths = await firstFiles();
  await readyOnAllCores('Drawing the first page', [
    // somebody can open them while all others are being read
    ...inBatches(FIRST_LEVELS, BATCH).map(levels => ({ levels })),
    ...inBatches(paths, BATCH).map(paths => ({ paths })),
  ]);
  for (const path of paths) await make(path); // the page would wait for what this process has not seen yet
  return async () => {
    const jobs = inBatches(levels, BATCH).map(levels => ({ levels }));
    await readyOnAllCores(`Reading ${levels.length} levels`, jobs, Math.ceil(availableParallelism() / 2));
    delete process.env.LEVELS_ARE_BEING_READ;
  };
}

async function addresses(): Promise<string[]> {
  if (!words.includes('built') || host) {
    const starting = createServer({ server: { host: words.includes('phone') || 'localhost' } });
    const goOn = await getReady(starting);
    const server = await starting;
    await server.listen();
    setTimeout(goOn);
    const { local, network } = server.resolvedUrls!;
    return [...local, ...network];
  }
  const dist = join(import.meta.dirname, '../dist');
  if (!existsSync(join(dist, 'index.html'))) {
    console.error('Nothing is built yet: npm run build');
    process.exit(1);
  }
  return [(await serve(folder(dist))).address];
}

const more = host ? `servers/hosts/package.html?host=${host}` : level ? `?preview=${level}` : '';
for (const address of await addresses()) console.log(address + more);
