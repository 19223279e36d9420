// npm start: plays the game in a browser. What you change shows after a reload.
// "npm start 29908" opens a level, "npm start phone" also reaches phones in the same network, "npm start built" shows dist/,
// "npm start WX" plays on a stand-in of that host: any name in game/SdkConfig.ts will do.

import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { createServer, type ViteDevServer } from 'vite';
import { runtimeOf } from '../game/MyPlatform/runtimes.ts';
import { standIn } from '../servers/hosts/ids.ts';
import { folder, serve } from '../servers/index.ts';
import { unread } from '../workshop/outlines.ts';
import { onAllCores } from './cores.ts';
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

/** On a fresh clone a page would wait long for its list of levels: all cores read them before. */
async function getReady(starting: Promise<ViteDevServer>): Promise<void> {
  const levels = await unread();
  if (levels.length <= FEW) return;
  console.log(`Reading ${levels.length} levels …`);
  const loading = starting.then(server => server.ssrLoadModule('/workshop/index.ts'));
  const shares = Math.ceil(levels.length / BATCH);
  await onAllCores<Share, void>({
    file: join(import.meta.dirname, 'ready.ts'),
    does: 'readAndDraw',
    jobs: Array.from({ length: shares }, (_, share) => ({
      levels: levels.slice(share * BATCH, (share + 1) * BATCH),
      share,
      shares,
    })),
    tell() {}, // the page tells what is wrong
  });
  // The server loads the scenes of what has been drawn, which the first page would wait for.
  const { firstFiles, make } = (await loading) as typeof import('../workshop/index.ts');
  for (const path of await firstFiles()) await make(path);
}

async function addresses(): Promise<string[]> {
  if (!words.includes('built') || host) {
    const starting = createServer({ server: { host: words.includes('phone') || 'localhost' } });
    await getReady(starting);
    const server = await starting;
    await server.listen();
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
