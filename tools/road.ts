// npm run road: walks once through the game in a real browser, with a real pointer, from the first start to the next visit,
// and then a little way on a desk, in the browser of iPhones, and on stand-ins of other hosts. "npm run road hosts" walks
// only on these.

import { mkdir } from 'node:fs/promises';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { createServer } from 'vite';
import { tables } from '../workshop/tables.ts';
import { hasWebKit, openBrowser, openPage, workOf } from './browser.mjs';
import { walkOn } from './hosts.ts';
import type { Guide } from './page/guide.ts';
import { outOfPatience } from './patience.mjs';
import { walkInWebKit } from './webkit.ts';

declare const guide: Guide;

const PHOTOS = join(import.meta.dirname, '../photos');
const PHONE = { width: 390, height: 844 };
/** A browser's window on a desk, and the same one in full screen. */
const [DESK, WHOLE_DESK] = [
  { width: 1920, height: 940 },
  { width: 1920, height: 1080 },
];
/** Whoever speaks first in it stands at the edge. No time runs out there, however slowly so large a page is drawn. */
const AT_THE_EDGE = 30806;
/** Of the processor's time, for each stretch of the road. Without a graphics card it draws as well. */
const PATIENCE_SECONDS = 1200;
/** Each day has its challenge; the road meets the same one every time. */
const TODAY = new Date(2026, 4, 27, 12);
/** One wrong deed loses it for good. The first levels can't be lost at all. */
const LOST_FOR_GOOD = 28686;
/** Stories open after the two levels that the road has won by then. */
const SETTINGS = { isAuditing: 1, plotunlock: 2 };

const server = await createServer({ logLevel: 'error', server: { port: 0, hmr: false, watch: null } });
await server.listen();
const browser = await openBrowser();
const page = await openPage(browser, { viewport: PHONE });
const work = await workOf(browser);
await page.clock.setSystemTime(TODAY);
await page.route('**/common/config/info*', route => route.fulfill({ json: { data: SETTINGS } }));
const faults: string[] = [];
page.on('pageerror', error => faults.push(error.message));
await page.exposeFunction('finger', async (act: 'down' | 'move' | 'up', x: number, y: number) => {
  const { width, height } = page.viewportSize()!;
  if (act !== 'up') await page.mouse.move(x * width, y * height);
  if (act !== 'move') await page.mouse[act]();
});

/** Opens the game as a player does, with a guide beside him. */
async function visit(): Promise<void> {
  await page.goto(server.resolvedUrls!.local[0]!);
  await page.addScriptTag({ type: 'module', url: '/tools/page/guide.ts' });
  await page.waitForFunction(() => 'guide' in window);
}

const tap = (name: string) => page.evaluate(name => guide.tap(name), name);
const tapWords = (words: string) => page.evaluate(words => guide.tapWords(words), words);
const see = (name: string) => page.evaluate(name => guide.see(name), name);
const progress = () => page.evaluate(() => guide.progress());

const { type1, level_config } = await tables();
const nameOf = (place: number) =>
  Object.values(level_config!).find(({ BaseID }) => BaseID === type1![place]!.BaseID)!.Name as string;
/** The locked one is the first that gives a way back to whoever loses it. */
const [first, locked] = [nameOf(1), nameOf(12)];
let before = '';

const ROAD: Readonly<Record<string, () => Promise<unknown>>> = {
  'the first start shows the levels': async () => {
    await visit();
    await see('levelView');
  },
  'a tap opens a level, and it can be won': async () => {
    await tapWords(first);
    await page.evaluate(() => guide.play('win'));
    await see('popup_gameWinView');
  },
  'the next level follows': async () => {
    await tap('btnNext');
    await page.evaluate(() => guide.ready());
  },
  'a tip tells what to do': async () => {
    await tap('btnTip');
    await see('tipNode');
    const [words] = await page.evaluate(() => guide.read('tipNode'));
    if (!words) throw new Error('the tip is empty');
    await tap('btnBack');
    await tap('btnClose2');
    await see('levelView');
  },
  'what was lost can be played again and won': async () => {
    await page.evaluate(id => guide.open(id), LOST_FOR_GOOD);
    await page.evaluate(() => guide.play('lose', 'lost'));
    await tap('btnReplay');
    await page.evaluate(() => guide.play('win'));
    await see('popup_gameWinView');
    await tap('btnBack');
    await see('levelView');
  },
  'a locked level can be unlocked': async () => {
    await tap('btnNextPage');
    await tapWords(locked);
    await see('popup_unlockLvView');
    await tapWords('免费解锁');
    await page.evaluate(() => guide.ready());
  },
  'the way back leads to the levels, and that of the browser to a break and on': async () => {
    for (const _ of ['a break', 'on']) await page.goBack();
    await tap('btnBack');
    await tap('btnClose2');
    await see('levelView');
  },
  'a level can be left when the line is gone': async () => {
    await tapWords(locked);
    await page.evaluate(() => guide.ready());
    await page.context().setOffline(true);
    await tap('btnBack');
    await tap('btnClose2');
    await see('levelView');
    await page.context().setOffline(false);
  },
  'it can be lost, revived and won after all': async () => {
    await tapWords(locked);
    await page.evaluate(() => guide.play('lose'));
    await see('popup_gameWinView');
    await tap('btnBack');
    await see('levelView');
  },
  'at home something can be built, and somebody is glad of it': async () => {
    await tap('btnBuild');
    await tap('tool');
    await see('msgNode');
    await tap('btnPlay');
    await see('levelView');
  },
  'a story begins': async () => {
    await tap('btnPlot');
    await tap('btnGo');
    await tap('section1');
    await page.evaluate(() => guide.play('win'));
    await tap('btnBack');
    await see('popup_plotLevelView');
    await tap('btnClose');
    await tap('btnClose');
  },
  'the challenge of the day can be won': async () => {
    await tap('btnDailychallenge');
    await tap('btnPlay');
    await page.evaluate(() => guide.play('win'));
    await tap('btnLeave');
    await see('btnDone');
  },
  'tasks pay, and so does the day': async () => {
    for (const _ of ['gold', 'a tip']) {
      await tap('btnTask');
      await tap('btnGet');
      await tap('btnLevel');
    }
    await tap('btnSignIn');
    await tap('btnGet');
    await see('btnGetDone');
    await tap('btnClose');
  },
  'the music can be switched off': async () => {
    await tap('btnMain');
    await tap('btnSet');
    await tap('btn_music');
    await tap('btnClose');
    before = await progress();
  },
  'whoever waits for the game in vain is out of it with one step back': async () => {
    await page.route('**/main.ts', () => {});
    await page.reload({ waitUntil: 'commit' });
    await page.waitForSelector('script[src*="main"]', { state: 'attached' });
    const isOut = page.waitForURL('about:blank', { timeout: 60_000 });
    await Promise.all([isOut, page.evaluate(() => history.back())]);
    await page.unroute('**/main.ts');
  },
  'the next visit finds everything as it was': async () => {
    await visit();
    await see('levelView');
    const now = await progress();
    if (now !== before || /:0\b/.test(now)) throw new Error(`it is ${now}, but it was ${before}`);
    await tap('btnDailychallenge');
    await see('btnDone');
  },
  'on a desk whoever stands at the edge is read, also when the window fills the screen meanwhile': async () => {
    await page.setViewportSize(DESK);
    await visit();
    await see('levelView');
    await page.evaluate(id => guide.open(id), AT_THE_EDGE);
    const before = await page.evaluate(() => guide.hear());
    await page.setViewportSize(WHOLE_DESK);
    const after = await page.evaluate(() => guide.hear());
    if (!before.isRead || !after.isRead || before.line !== after.line)
      throw new Error(`"${before.line}" was cut off, or has gone: ${JSON.stringify(after)}`);
  },
  'a level can be won there, and the next one follows': async () => {
    await page.evaluate(() => guide.play('win'));
    await tap('btnNext');
    await page.evaluate(() => guide.ready());
    await tap('btnBack');
    await tap('btnClose2');
    await see('levelView');
    await tap('btnBuild');
    await see('buildView');
  },
};

/** Takes a picture of the road's end, as the player saw it. */
async function photograph(page: Page): Promise<void> {
  await mkdir(PHOTOS, { recursive: true });
  await page.screenshot({ path: join(PHOTOS, 'road.png'), timeout: 60_000 });
}

const ON_IPHONES = 'the browser of an iPhone leads to the next level';
const IPHONE: typeof ROAD = { [ON_IPHONES]: () => walkInWebKit(server.resolvedUrls!.local[0]!, first) };

/** Short ones: what differs between hosts shows on the way to the next level. */
const HOSTS: Readonly<Record<string, () => Promise<void>>> = {
  'a mini-game, as a package without a page, leads to the next level': () => walkOn(browser, 'WX', first, true),
  'an Android app leads to the next level': () => walkOn(browser, 'ANDROID', first),
  'an iOS app leads to the next level': () => walkOn(browser, 'IOS', first),
};

let passed = 0;
let failed = 0;
const wanted = process.argv.includes('hosts') ? HOSTS : { ...ROAD, ...(hasWebKit() && IPHONE), ...HOSTS };
if (wanted !== HOSTS && !hasWebKit())
  console.log(`- ${ON_IPHONES}: not tried without Debian's packages webkit2gtk-driver and xvfb`);
for (const [what, walk] of Object.entries(wanted)) {
  const begun = Date.now();
  let isOver = false;
  const way = walk().then(
    () => faults.splice(0).join('\n'),
    (error: Error) => error.message,
  );
  const patience = what === ON_IPHONES ? [] : [outOfPatience(work, PATIENCE_SECONDS, () => isOver)]; // its driver has its own
  const problem = await Promise.race([way, ...patience]);
  isOver = true;
  console.log(`${problem ? '✗' : '✓'} ${what}, ${Math.round((Date.now() - begun) / 1000)} s`);
  if (!problem) passed++;
  else {
    failed++;
    console.log(`  ${problem}\n  photos/road.png shows where`);
    await photograph(page).catch(() => console.log('  … but the page does not answer any more'));
    break; // the rest of the road begins here
  }
}
await browser.close();
await server.close();
console.log(`${passed} passed, ${failed} failed`);
process.exit(failed > 0 ? 1 : 0);
