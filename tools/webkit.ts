// The road's first steps in the engine of all browsers on iPhones. Its driver speaks WebDriver, which is plain HTTP.

import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { request } from 'node:http';
import { createServer } from 'node:net';
import { json } from 'node:stream/consumers';
import { setTimeout as sleep } from 'node:timers/promises';
import { SCREEN, WEBKIT } from './browser.mjs';
import type { Guide } from './page/guide.ts';

type Touch = Parameters<typeof finger>;

declare const guide: Guide;
/** Tells the driver what it waits for: the next touch, what went wrong, or nothing more. */
declare function tell(news?: Touch | string): void;

/** From one touch to the next: a busy machine takes its time. */
const PATIENCE_MS = 600_000;

/** Runs in the page. */
async function walk(first: string): Promise<void> {
  const [width, height] = [200, 400]; // without a graphics card each pixel takes time
  Object.assign(document.body.style, { position: 'relative', width: `${width}px`, height: `${height}px` });
  globalThis.finger = (act, x, y) =>
    new Promise(resolve => {
      Object.assign(globalThis, { touched: resolve });
      tell([act, Math.round(x * width), Math.round(y * height)]);
    });
  await import('/tools/page/guide.ts' as string);
  await guide.enter(first);
  await guide.play('win');
  await guide.tap('btnNext');
  await guide.ready();
}

/** What a mouse does for a finger. */
function actions([act, x, y]: Touch): readonly object[] {
  const move = { type: 'pointerMove', x, y };
  if (act === 'move') return [move];
  return act === 'up' ? [{ type: 'pointerUp', button: 0 }] : [move, { type: 'pointerDown', button: 0 }];
}

async function freePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as { port: number };
  server.close();
  return port;
}

/** Fails where the player could not go on. */
export async function walkInWebKit(address: string, first: string): Promise<void> {
  const screen = spawn(SCREEN, ['-displayfd', '1'], { stdio: ['ignore', 'pipe', 'ignore'] });
  await once(screen.stdout, 'readable');
  const display = screen.stdout.read();
  if (!display) throw new Error(`${SCREEN} does not start`);
  const port = await freePort();
  const env = { ...process.env, DISPLAY: `:${display}`.trim(), LP_NUM_THREADS: '0' }; // on a busy machine painters wait for each other
  const driver = spawn(WEBKIT, [`--port=${port}`], { env, stdio: 'ignore' });
  const home = `http://127.0.0.1:${port}`;
  let session = `${home}/session`;
  async function ask<T>(what: string, words: object): Promise<T> {
    const line = request(session + what, { method: 'POST' }).end(JSON.stringify(words)); // unlike fetch it waits for long
    const [reply] = await once(line, 'response');
    const { value } = (await json(reply)) as { value: T & { message: string } };
    if (reply.statusCode !== 200) throw new Error(value.message);
    return value;
  }
  const run = (code: string) =>
    ask<Touch | string | null>('/execute/async', { script: `tell = arguments[0]; ${code}`, args: [] });
  try {
    while (driver.exitCode === null && !(await fetch(`${home}/status`).catch(() => undefined))) await sleep(100);
    const wishes = { alwaysMatch: { timeouts: { script: PATIENCE_MS, pageLoad: PATIENCE_MS } } };
    session += `/${(await ask<{ sessionId: string }>('', { capabilities: wishes })).sessionId}`;
    await ask('/url', { url: address });
    let news = await run(`(${walk})('${first}').then(() => tell(), error => tell(error.message))`);
    while (Array.isArray(news)) {
      await ask('/actions', { actions: [{ type: 'pointer', id: 'finger', actions: actions(news) }] });
      news = await run('touched()');
    }
    if (news) throw new Error(news);
  } finally {
    driver.kill();
    screen.kill();
  }
}
