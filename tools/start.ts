// npm start: plays the game in a browser. What you change shows after a reload.
// "npm start 29908" opens a level, "npm start phone" also reaches phones in the same network, "npm start built" shows dist/,
// "npm start WX" plays on a stand-in of that host: any name in game/SdkConfig.ts will do.

import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { createServer } from 'vite';
import { runtimeOf } from '../game/MyPlatform/runtimes.ts';
import { PLATFORM, type Target } from '../game/SdkConfig.ts';
import { standIn } from '../servers/hosts/ids.ts';
import { folder, serve } from '../servers/index.ts';

const words = process.argv.slice(2);
const level = words.find(word => /^\d+$/.test(word));
const target = words.find((word): word is Target => !/^\d/.test(word) && Object.hasOwn(PLATFORM, word));
if (target) Object.assign(process.env, standIn(target));
/** Its package runs without a page, on a phone that is one. */
const host = target && words.includes('built') ? runtimeOf(target) : undefined;

async function addresses(): Promise<string[]> {
  if (!words.includes('built') || host) {
    const server = await createServer({ server: { host: words.includes('phone') || 'localhost' } });
    await server.listen();
    return Object.values(server.resolvedUrls!).flat();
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
