// npm run bench: measures what the game promises about speed, size and memory. Times of a page are compared with those of
// the last commit, measured in turn. "npm run bench 29908 30036" measures these levels, "npm run bench page" leaves out all
// plays, and a folder with another version of the game takes the place of the last commit.

import { type ChildProcess, fork, spawnSync } from 'node:child_process';
import { existsSync, symlinkSync } from 'node:fs';
import { mkdtemp, readdir, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Browser, CDPSession, Page } from 'playwright-core';
import { Torque } from '../game/physics/torque.ts';
import { openBrowser, openPage } from './browser.mjs';
import { countInPage } from './meter.ts';
import type { Guide } from './page/guide.ts';
import type { Theatre } from './page/main.ts';

declare const window: { theatre: Theatre; guide: Guide };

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
const WON_IN_A_ROW = 10;
const [WATCHED_SECONDS, AWAY_SECONDS] = [10, 100];
/** Nothing moves in it by itself. */
const STILL_LEVEL = 31649;

const kilobytes = (bytes: number) => `${Math.round(bytes / 1000)} KB`;
const megabytes = (bytes: number) => `${Math.round(bytes / 1e6)} MB`;
const milliseconds = (time: number) => `${time.toFixed(time < 1 ? 2 : time < 100 ? 1 : 0)} ms`;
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

const words = process.argv.slice(2);

async function sampleOfLevels(): Promise<number[]> {
  const named = words.map(Number).filter(Boolean);
  if (named.length > 0) return named;
  const files = await readdir(join(ROOT, 'game'), { recursive: true });
  const levels = files.flatMap(file => /Level-(\d+)\.play\.ts$/.exec(file)?.[1] ?? []).map(Number);
  return levels.filter((_, i) => i % Math.ceil(levels.length / SAMPLE) === 0);
}

// ---- versions of the game ------------------------------------------------------------------------

interface Site {
  readonly address: string;
  readonly process: ChildProcess;
}

const openSite = (folder: string) =>
  new Promise<Site>((resolve, reject) => {
    const site = fork(join(folder, 'tools/site.ts'), { cwd: folder, stdio: ['ignore', 'ignore', 2, 'ipc'] });
    site.once('message', address => resolve({ address: String(address), process: site }));
    site.once('exit', code => reject(new Error(`${folder} can't be built (${code})`)));
  });

const git = (...command: string[]) => spawnSync('git', command, { cwd: ROOT, encoding: 'utf8' }).stdout?.trim();

/** The last commit, or the one before where nothing has changed since, in a folder of its own. */
function lastCommit(folder: string): string | undefined {
  const commit = git('status', '--porcelain', '--untracked-files=no') ? 'HEAD' : 'HEAD~1';
  git('worktree', 'add', '--detach', folder, commit);
  if (!existsSync(join(folder, 'tools/site.ts'))) return undefined;
  for (const shared of ['node_modules', '.cache']) symlinkSync(join(ROOT, shared), join(folder, shared));
  return folder;
}

// ---- a player's page -------------------------------------------------------------------------------

async function openCounted(browser: Browser): Promise<Page> {
  const page = await openPage(browser, { viewport: PHONE });
  await page.addInitScript('globalThis.__name = what => what'); // the loader of this file puts such calls into functions
  await page.addInitScript(countInPage);
  return page;
}

/** Waits until files like this have come, and no others follow. */
async function settle(page: Page, file: string, open: () => Promise<unknown>): Promise<void> {
  let [last, hasCome] = [Date.now(), false];
  page.on('request', request => {
    last = Date.now();
    hasCome ||= request.url().includes(file);
  });
  await open();
  while (!hasCome || Date.now() - last < LULL_SECONDS * 1000) await page.waitForTimeout(200);
  page.removeAllListeners('request');
}

/** Frames that were drawn while nobody touched anything. */
async function framesAtRest(page: Page): Promise<number> {
  const drawn = () => page.evaluate(() => meter.drawn);
  await page.waitForTimeout(WATCHED_SECONDS * 1000); // what has just come may still move
  const before = await drawn();
  await page.waitForTimeout(WATCHED_SECONDS * 1000);
  return (await drawn()) - before;
}

/** A first visit's downloads until the page is quiet. A web server compresses texts. */
async function firstVisit(browser: Browser, address: string) {
  const page = await openCounted(browser);
  const sizes: Promise<{ path: string; size: number }>[] = [];
  page.on('requestfinished', request => {
    const path = new URL(request.url()).pathname;
    const size = async () => {
      if (!TEXT.test(path)) return (await request.sizes()).responseBodySize; // pictures are not kept to be read again
      return gzipSync((await (await request.response())?.body()) ?? '').length;
    };
    sizes.push(size().then(size => ({ path, size })));
  });
  await settle(page, 'levelIcon', () => page.goto(address));
  page.removeAllListeners('requestfinished');
  const files = await Promise.all(sizes);
  const atRest = await framesAtRest(page);
  await page.close();
  const sum = (some: typeof files) => some.reduce((total, { size }) => total + size, 0);
  const code = sum(files.filter(({ path }) => path.endsWith('.js')));
  return { code, all: sum(files), requests: files.length, atRest };
}

/** The longest time for which the page stands still before the list is there. */
async function longestTask(browser: Browser, address: string): Promise<number> {
  const page = await openCounted(browser);
  await settle(page, 'levelIcon', () => page.goto(address));
  const longest = await page.evaluate(() => meter.longestTask);
  await page.close();
  return longest;
}

/** Opens a level alone, and tells the most that goes to the card in one frame, and the frames that are drawn at rest. */
async function openAlone(browser: Browser, address: string, level: number, isWatched = false) {
  const page = await openCounted(browser);
  await settle(page, 'texture', () => page.goto(`${address}?level=${level}`));
  const atRest = isWatched ? await framesAtRest(page) : 0;
  const { mostAtOnce } = await page.evaluate(() => meter);
  await page.close();
  return { mostAtOnce, atRest };
}

async function memory(session: CDPSession): Promise<number> {
  await session.send('HeapProfiler.collectGarbage');
  return (await session.send('Runtime.getHeapUsage')).usedSize;
}

/** What the page and its pictures take after levels won in a row, and when the player has looked at the list for a while. */
async function memoryOfPage(browser: Browser, address: string): Promise<readonly [number, number]> {
  const page = await openCounted(browser);
  await page.exposeFunction('finger', async (act: 'down' | 'move' | 'up', x: number, y: number) => {
    if (act !== 'up') await page.mouse.move(x * PHONE.width, y * PHONE.height);
    if (act !== 'move') await page.mouse[act]();
  });
  const session = await page.context().newCDPSession(page);
  const used = async () => {
    const code = await memory(session);
    await page.waitForTimeout(1000); // what has gone is told a moment later
    return code + (await page.evaluate(() => meter.decoded + meter.card));
  };
  await page.goto(`${address}tools/page/guided.html`);
  await page.waitForFunction(() => 'guide' in window);
  await page.evaluate(() => window.guide.see('levelView'));
  await page.evaluate(() => window.guide.tap('level1'));
  for (let won = 1; won <= WON_IN_A_ROW; won++) {
    await page.evaluate(() => window.guide.play('win'));
    if (won < WON_IN_A_ROW) await page.evaluate(() => window.guide.tap('btnNext'));
  }
  const played = await used();
  await page.evaluate(() => window.guide.tap('btnBack'));
  await page.evaluate(() => window.guide.see('levelView'));
  await page.waitForTimeout(AWAY_SECONDS * 1000);
  const rested = await used();
  await page.close();
  return [played, rested];
}

// ---- levels under the stopwatch --------------------------------------------------------------------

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

/** The second opening counts: the first one fills the browser's cache. */
async function timeToOpen(page: Page, level: number): Promise<number> {
  await page.evaluate(level => window.theatre.timeToOpen(level), level);
  return page.evaluate(level => window.theatre.timeToOpen(level), level);
}

async function measureLevels(page: Page, levels: readonly number[]) {
  const busiest = { level: 0, time: 0 };
  for (const level of levels) {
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
  return { busiest, used };
}

// ---- the table -------------------------------------------------------------------------------------

const row = (what: string, measured: string, aim: string) =>
  console.log(what.padEnd(58), measured.padStart(9), ` aim: ${aim}`);

const levels = await sampleOfLevels();
row('a step of 200 bodies in a heap, 95 %', milliseconds(percentile(stepsOfHeap(200), 95)), '2 ms');

const worktree = await mkdtemp(join(tmpdir(), 'bench-'));
const named = words.map(word => resolve(word)).find(folder => existsSync(join(folder, 'tools/site.ts')));
const other = named ?? lastCommit(join(worktree, 'game'));
const site = await openSite(ROOT);
const before = other ? await openSite(other) : undefined;
const browser = await openBrowser();
try {
  const { code, all, requests, atRest } = await firstVisit(browser, site.address);
  row('code before the first touch, compressed', kilobytes(code), '300 KB');
  row('everything before the first touch', kilobytes(all), '400 KB');
  row('requests before the first touch', `${requests}`, '50');
  row(`frames drawn in ${WATCHED_SECONDS} s of rest, in the list`, `${atRest}`, '20');
  const still = await openAlone(browser, site.address, STILL_LEVEL, true);
  row(`… and in level ${STILL_LEVEL}, where nothing moves`, `${still.atRest}`, '20');

  const tasks: [number[], number[]] = [[], []];
  for (let i = 0; i < ROUNDS; i++) {
    tasks[0].push(await longestTask(browser, site.address));
    if (before) tasks[1].push(await longestTask(browser, before.address));
  }
  const [task, taskBefore] = tasks.map(times => milliseconds(percentile(times, 50)));
  row('longest task before the list', task!, `${taskBefore}, as in the last commit`);

  if (levels.length > 0) {
    const heaviest = { level: 0, mostAtOnce: 0 };
    for (const level of levels) {
      const { mostAtOnce } = await openAlone(browser, site.address, level);
      if (mostAtOnce > heaviest.mostAtOnce) Object.assign(heaviest, { level, mostAtOnce });
    }
    row(
      `pictures to the card in a frame when ${heaviest.level} opens, the most`,
      megabytes(heaviest.mostAtOnce),
      '8 MB',
    );

    const page = await openTheatre(browser, site.address);
    const pageBefore = before && (await openTheatre(browser, before.address));
    const opening: [number[], number[]] = [[], []];
    for (const level of levels) {
      opening[0].push(await timeToOpen(page, level));
      if (pageBefore) opening[1].push(await timeToOpen(pageBefore, level));
    }
    const [open, openBefore] = opening.map(times => milliseconds(percentile(times, 95)));
    row('from tap to touch, files cached, 95 % of levels', open!, `100 ms; last commit: ${openBefore}`);

    const crowd = await page.evaluate(() => window.theatre.timeOfCrowd());
    row('script of a frame with 1,600 moving pictures, median', milliseconds(percentile(crowd, 50)), '0.4 ms');
    const { busiest, used } = await measureLevels(page, levels);
    const frame = await timeOfBusiest(browser, site.address, busiest.level);
    row(`script of a frame in level ${busiest.level}, the busiest, 95 %`, milliseconds(frame), '2 ms');
    row(`memory after ${LATE} levels`, kilobytes(used[1]!), `${kilobytes(used[0]!)}, as after ${SOON}`);
  }

  const [played, rested] = await memoryOfPage(browser, site.address);
  row(`page and pictures after ${WON_IN_A_ROW} levels won in a row`, megabytes(played), '200 MB');
  row(`… and ${AWAY_SECONDS} s later, back in the list`, megabytes(rested), '100 MB');
} finally {
  await browser.close();
  for (const one of [site, before]) one?.process.removeAllListeners('exit').disconnect();
  if (!named) git('worktree', 'remove', '--force', join(worktree, 'game'));
  await rm(worktree, { recursive: true });
}
if (!words.includes('page')) row('all plays', `${run('play.ts').toFixed(0)} s`, '60 s');
