// The road's first steps in the engine of all browsers on iPhones. Its driver speaks WebDriver, which is plain HTTP.

import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';
import { findProgram } from './browser.mjs';
import type { Guide } from './page/guide.ts';

type Touch = Parameters<typeof finger>;

declare const guide: Guide;
/** Tells the driver what it waits for: the next touch, what went wrong, or nothing more. */
declare function tell(news?: Touch | string): void;

/** Debian has them in the packages xvfb and webkit2gtk-driver. */
const [SCREEN, DRIVER] = ['Xvfb', 'WebKitWebDriver'];
export const hasWebKit = () => [SCREEN, DRIVER].every(name => findProgram([name]));

/** From one touch to the next. A busy machine takes its time. */
const PATIENCE_MS = 600_000;
/** The processor draws it. */
const WINDOW = { width: 300, height: 650 };

/** Runs in the page. */
async function walk(first: string): Promise<void> {
  globalThis.finger = (act, x, y) =>
    new Promise(resolve => {
      Object.assign(globalThis, { touched: resolve });
      tell([act, Math.round(x * innerWidth), Math.round(y * innerHeight)]);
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
  const [display] = await once(screen.stdout, 'data');
  const env = { ...process.env, DISPLAY: `:${display}`.trim() };
  const port = await freePort();
  const driver = spawn(DRIVER, [`--port=${port}`], { env, stdio: 'ignore' });
  let session = `http://127.0.0.1:${port}/session`;
  async function ask<T>(what: string, words: object): Promise<T> {
    const reply = await fetch(session + what, { method: 'POST', body: JSON.stringify(words) });
    const { value } = (await reply.json()) as { value: T & { message: string } };
    if (!reply.ok) throw new Error(value.message);
    return value;
  }
  const run = (code: string) =>
    ask<Touch | string | null>('/execute/async', { script: `tell = arguments[0]; ${code}`, args: [] });
  try {
    while (!(await fetch(`http://127.0.0.1:${port}/status`).catch(() => undefined))) await sleep(100);
    const wishes = { alwaysMatch: { timeouts: { script: PATIENCE_MS, pageLoad: PATIENCE_MS } } };
    session += `/${(await ask<{ sessionId: string }>('', { capabilities: wishes })).sessionId}`;
    await ask('/window/rect', WINDOW);
    await ask('/url', { url: address });
    let news = await run(`(${walk})('${first}').then(() => tell(), error => tell(error.message))`);
    while (Array.isArray(news)) {
      console.log(Date.now(), news);
      await ask('/actions', { actions: [{ type: 'pointer', id: 'finger', actions: actions(news) }] });
      news = await run('touched()');
    }
    if (news) throw new Error(news);
  } finally {
    driver.kill();
    screen.kill();
  }
}
