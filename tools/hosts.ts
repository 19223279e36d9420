// The road from the first start to the next level, on stand-ins of hosts: with a video on the way.

import { join } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import { createServer } from 'vite';
import type { Target } from '../game/SdkConfig.ts';
import { standIn } from '../servers/hosts/ids.ts';
import { openPage } from './browser.mjs';
import { write } from './files.ts';
import { packageOf } from './package.ts';
import type { Guide } from './page/guide.ts';

declare const guide: Guide;
interface Worker {
  has(...names: string[]): Promise<string[]>;
}

const ROOT = join(import.meta.dirname, '..');
const PACKAGE = join(ROOT, '.cache/package');
const PHONE = { width: 390, height: 844 };
const GUIDE = 'tools/page/guide.ts';

/** A page in an app has a guide beside the game. */
async function enterPage(page: Page, address: string): Promise<void> {
  await page.exposeFunction('finger', async (act: 'down' | 'move' | 'up', x: number, y: number) => {
    if (act !== 'up') await page.mouse.move(x * PHONE.width, y * PHONE.height);
    if (act !== 'move') await page.mouse[act]();
  });
  await page.goto(address);
  await page.addScriptTag({ type: 'module', url: `/${GUIDE}` });
  await page.waitForFunction(() => 'guide' in globalThis);
}

/** Globals that a mini-game must do without. */
const NOWHERE = ['document', 'window', 'fetch', 'Image', 'XMLHttpRequest', 'localStorage', 'AudioContext'];

/** A package runs in a worker, and its guide with it, as soon as all that he knows of is there. */
async function enterPackage(page: Page, address: string): Promise<void> {
  await page.goto(`${address}servers/hosts/package.html`);
  const look = () => page.evaluate(names => (guide as unknown as Worker).has(...names), NOWHERE);
  let there = await look().catch(() => undefined);
  while (!there) {
    await page.waitForTimeout(300);
    there = await look().catch(() => undefined);
  }
  if (there.length > 0) throw new Error(`the worker has what no host has: ${there}`);
}

/** Fails where the player could not go on. */
export async function walkOn(browser: Browser, target: Target, first: string, asPackage = false): Promise<void> {
  const before = { ...process.env };
  Object.assign(process.env, standIn(target), { PACKAGE });
  if (asPackage) {
    for (const [path, text] of await packageOf(target, [], { guide: join(ROOT, GUIDE) }))
      await write(PACKAGE, path, text);
  }
  const server = await createServer({ root: ROOT, logLevel: 'error', server: { port: 0, hmr: false, watch: null } });
  const page = await openPage(browser, { viewport: PHONE });
  const faults: string[] = [];
  page.on('pageerror', error => faults.push(error.message));
  try {
    await server.listen();
    await (asPackage ? enterPackage : enterPage)(page, server.resolvedUrls!.local[0]!);
    await page.evaluate(name => guide.enter(name), first);
    const buy = async (name: string) => {
      await page.evaluate(name => guide.tap(name), name);
      await page.locator('.host.video button', { hasText: '奖励到手' }).click();
    };
    if (asPackage) await page.evaluate(() => guide.play('win'));
    else await buy('btnSkip');
    await page.evaluate(() => guide.see('popup_gameWinView'));
    await page.evaluate(() => guide.tap('btnNext'));
    await page.evaluate(() => guide.ready());
    if (faults.length > 0) throw new Error(faults.join('\n'));
  } finally {
    await page.close();
    await server.close();
    process.env = before;
  }
}
