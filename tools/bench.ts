// npm run bench: measures what the game promises about speed and size. "npm run bench 29908 30036" measures these levels.

import { spawnSync } from 'node:child_process';
import { mkdtemp, readdir, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser, CDPSession, Page } from 'playwright-core';
import { build } from 'vite';
import { Torque } from '../game/physics/torque.ts';
import { folder, serve } from '../servers/index.ts';
import { openBrowser } from './browser.mjs';
import type { Theatre } from './page/main.ts';

declare const window: { theatre: Theatre };

const ROOT = join(import.meta.dirname, '..');
/** Levels are many: these few stand for all unless some are named. */
const SAMPLE = 20;
const [SOON, LATE] = [10, 100];
const ROUNDS = 7;
/** So long after it was last shown, a picture leaves the memory. */
const REST_SECONDS = 90;
/** A busy machine rests between two files. */
const LULL_SECONDS = 5;
const PHONE = { width: 390, height: 844 };
const TEXT = /\.(js|css|html|json|atlas|plist)$|\/$/;

const kilobytes = (bytes: number) => `${Math.round(bytes / 1000)} KB`;
const milliseconds = (time: number) => `${time.toFixed(time < 1 ? 2 : 1)} ms`;
/** The value that so many percent stay below. */
const percentile = (values: readonly number[], percent: number) =>
  values.toSorted((a, b) => a - b)[Math.min(values.length - 1, Math.floor((values.length * percent) / 100))] ??
  Number.NaN;

function run(tool: string): number {
  const begun = performance.now();
  const { status } = spawnSync(process.execPath, [...process.execArgv, join(ROOT, 'tools', tool)], {
    stdio: ['ignore', 'ignore', 2],
  });
  if (status !== 0) console.error(`${tool} failed: what follows says little.`);
  return (performance.now() - begun) / 1000;
}

/** The steps of a world in which so many balls and boxes lie in a heap, and none may sleep. */
function stepsOfHeap(bodies: number): number[] {
  const world = new Torque(900, 2000, { gravity: { x: 0, y: -9.8 }, enableSleeping: false });
  const { Circle, Rect } = Torque.body;
  const [left, right] = [Rect(0, 0, 50, 2000, { static: true }), Rect(650, 0, 50, 2000, { static: true })];
  world.append(Rect(0, 0, 900, 50, { static: true }), left, right);
  for (let i = 0; i < bodies; i++) {
    const [x, y, size] = [80 + (i % 13) * 42 + (i % 3), 80 + Math.floor(i / 13) * 42, 28 + (i % 7)];
    world.append(i % 2 ? Circle(x, y, size / 2) : Rect(x - size / 2, y - size / 2, size, size));
  }
  return Array.from({ length: 2000 }, (_, i) => {
    const begun = performance.now();
    world.engine.update(1 / 60, (i * 1000) / 60);
    return performance.now() - begun;
  });
}

async function sampleOfLevels(): Promise<number[]> {
  const named = process.argv.slice(2).map(Number).filter(Boolean);
  if (named.length > 0) return named;
  const files = await readdir(join(ROOT, 'game'), { recursive: true });
  const levels = files.flatMap(file => /Level-(\d+)\.play\.ts$/.exec(file)?.[1] ?? []).map(Number);
  return levels.filter((_, i) => i % Math.ceil(levels.length / SAMPLE) === 0);
}

/** The size of a first visit's downloads until the page is quiet. A web server compresses texts. */
async function firstLoad(browser: Browser, address: string): Promise<{ code: number; all: number }> {
  const page = await browser.newPage({ viewport: PHONE });
  const sizes: Promise<{ path: string; size: number }>[] = [];
  page.on('requestfinished', request => {
    const path = new URL(request.url()).pathname;
    const size = async () => {
      if (!TEXT.test(path)) return (await request.sizes()).responseBodySize; // pictures are not kept to be read again
      return gzipSync((await (await request.response())?.body()) ?? '').length;
    };
    sizes.push(size().then(size => ({ path, size })));
  });
  await page.goto(address, { waitUntil: 'networkidle' });
  await page.waitForTimeout(LULL_SECONDS * 1000);
  page.removeAllListeners('requestfinished');
  const files = await Promise.all(sizes);
  await page.close();
  const sum = (some: typeof files) => some.reduce((total, { size }) => total + size, 0);
  return { code: sum(files.filter(({ path }) => path.endsWith('.js'))), all: sum(files) };
}

async function memory(session: CDPSession): Promise<number> {
  await session.send('HeapProfiler.collectGarbage');
  return (await session.send('Runtime.getHeapUsage')).usedSize;
}

async function openTheatre(browser: Browser, address: string): Promise<Page> {
  const page = await browser.newPage();
  await page.goto(`${address}tools/page/index.html`);
  await page.waitForFunction(() => 'theatre' in window);
  return page;
}

/** What 95 % of a level's frames stay below when it is won. */
async function timeOfFrames(page: Page, level: number): Promise<number> {
  const plays = await page.evaluate(level => window.theatre.plays(level), level);
  const play = plays.find(name => name === 'win') ?? plays[0]!;
  const frames = await page.evaluate(([level, play]) => window.theatre.timeOfFrames(level, play), [
    level,
    play,
  ] as const);
  return percentile(frames, 95);
}

/** One play can be off by a quarter: the middle of several counts, each in a new page, as players play a level once. */
async function timeOfBusiest(browser: Browser, address: string, level: number): Promise<number> {
  const times: number[] = [];
  for (let i = 0; i < ROUNDS; i++) {
    const page = await openTheatre(browser, address);
    await page.evaluate(level => window.theatre.timeToOpen(level), level); // fills the browser's cache
    times.push(await timeOfFrames(page, level));
    await page.close();
  }
  return percentile(times, 50);
}

async function measureLevels(page: Page, levels: readonly number[]) {
  const opening: number[] = [];
  const busiest = { level: 0, time: 0 };
  for (const level of levels) {
    await page.evaluate(level => window.theatre.timeToOpen(level), level); // fills the browser's cache
    opening.push(await page.evaluate(level => window.theatre.timeToOpen(level), level));
    const time = await timeOfFrames(page, level);
    if (time > busiest.time) Object.assign(busiest, { level, time });
  }
  const session = await page.context().newCDPSession(page);
  const used: number[] = [];
  for (let i = 1; i <= LATE; i++) {
    await page.evaluate(level => window.theatre.timeToOpen(level), levels[i % levels.length]!);
    if (i !== SOON && i !== LATE) continue;
    await page.evaluate(seconds => window.theatre.rest(seconds), REST_SECONDS);
    await page.evaluate(level => window.theatre.timeToOpen(level), levels[0]!); // pictures leave when others are drawn
    used.push(await memory(session));
  }
  return { opening, busiest, used };
}

const levels = await sampleOfLevels();
const row = (what: string, measured: string, aim: string) =>
  console.log(what.padEnd(52), measured.padStart(9), ` aim: ${aim}`);
row('a step of 200 bodies in a heap, 95 %', milliseconds(percentile(stepsOfHeap(200), 95)), '2 ms');
run('build.ts');

const pages = await mkdtemp(join(tmpdir(), 'bench-'));
await build({
  logLevel: 'error',
  build: { outDir: pages, emptyOutDir: true, rolldownOptions: { input: join(ROOT, 'tools/page/index.html') } },
});
const [game, tools] = [folder(join(ROOT, 'dist')), folder(pages)];
const site = await serve(async path => (await game(path)) ?? tools(path));
const browser = await openBrowser();
try {
  const { code, all } = await firstLoad(browser, site.address);
  row('code before the first touch, compressed', kilobytes(code), '300 KB');
  row('everything before the first touch', kilobytes(all), '500 KB');

  const page = await openTheatre(browser, site.address);
  const crowd = await page.evaluate(() => window.theatre.timeOfCrowd());
  row('script of a frame with 1,600 moving pictures, median', milliseconds(percentile(crowd, 50)), '0.4 ms');
  if (levels.length > 0) {
    const { opening, busiest, used } = await measureLevels(page, levels);
    const frame = await timeOfBusiest(browser, site.address, busiest.level);
    row(`script of a frame in level ${busiest.level}, the busiest, 95 %`, milliseconds(frame), '2 ms');
    row('from tap to touch, files cached, 95 % of levels', milliseconds(percentile(opening, 95)), '150 ms');
    row(`memory after ${LATE} levels`, kilobytes(used[1]!), `${kilobytes(used[0]!)}, as after ${SOON}`);
  }
} finally {
  await browser.close();
  await site.close();
  await rm(pages, { recursive: true });
}
row('all plays', `${run('play.ts').toFixed(0)} s`, '60 s');
