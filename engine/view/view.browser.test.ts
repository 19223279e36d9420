import { join } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';
import { createServer, type ViteDevServer } from 'vite';
import { afterAll, beforeAll, beforeEach, describe, expect, test } from 'vitest';
import type { Label } from '../label.ts';
import type { Mask } from '../mask.ts';
import type { Skeleton } from '../skeleton.ts';
import type { Sprite } from '../sprite.ts';
import type { Touch } from '../touch.ts';
import type { EditBox } from '../widgets/edit-box.ts';
import type { showcase } from './showcase.ts';

declare const window: { showcase: typeof showcase };

const browserPath = process.env.BROWSER_PATH;
if (!browserPath) console.log('There is no Chromium here: what the view draws is not tested.');

const [RED, GREEN, BLUE, GOLD, PAGE] = ['255 0 0', '0 255 0', '0 0 255', '255 204 0', '221 221 221'];

describe.skipIf(!browserPath)('in a browser', () => {
  let server: ViteDevServer;
  let browser: Browser;
  let page: Page;
  const said: string[] = [];

  beforeAll(async () => {
    const root = join(import.meta.dirname, '../..');
    server = await createServer({
      root,
      configFile: false,
      cacheDir: 'node_modules/.vite/view',
      logLevel: 'error',
      server: { port: 0, hmr: false },
      optimizeDeps: { entries: ['engine/view/showcase.html'] },
    });
    await server.listen();
    const args = ['--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader'];
    browser = await chromium.launch({ executablePath: browserPath!, args });
  });
  afterAll(async () => {
    await browser?.close();
    await server?.close();
  });

  beforeEach(async () => {
    await page?.close();
    page = await browser.newPage({ viewport: { width: 375, height: 667 }, deviceScaleFactor: 2, hasTouch: true });
    said.length = 0;
    page.on('pageerror', error => said.push(String(error)));
    await page.goto(`${server.resolvedUrls!.local[0]}engine/view/showcase.html`);
    await page.waitForFunction(() => 'showcase' in window);
  });

  type Expected = [cell: string, x: number, y: number, color: string][];
  /** The places that have another colour than expected. */
  const wrong = async (expected: Expected) => {
    const places = expected.map(([cell, x, y]) => [cell, x, y] as const);
    const seen = await page.evaluate(places => window.showcase.colors(places), places);
    const differs = (i: number) =>
      seen[i]!.split(' ').some((part, k) => Math.abs(Number(part) - Number(expected[i]![3].split(' ')[k])) > 3);
    return expected.flatMap((point, i) => (differs(i) ? `${point.join(', ')}: it is ${seen[i]}` : []));
  };

  test('everything looks as it should', async () => {
    const points: Expected = [
      ['plain', -25, 25, RED],
      ['plain', 25, -25, GOLD],
      ['turned', -25, -12, RED],
      ['turned', -25, 35, PAGE],
      ['mirrored', -25, 25, GREEN],
      ['anchored', 12, 12, BLUE],
      ['anchored', -12, -12, PAGE],
      ['stack', 40, 0, RED],
      ['stack', 60, 0, BLUE],
      ['raised', 0, 0, RED],
      ['raised', 20, 0, '127 127 255'],
      ['raised', 70, 0, '110 110 238'],
      ['trimmed', -25, 25, GREEN],
      ['trimmed', 25, 25, GOLD],
      ['trimmed', 0, -25, PAGE],
      ['stretched', -65, 0, RED],
      ['stretched', -55, 0, BLUE],
      ['tiled', -30, -30, BLUE],
      ['tiled', -10, -10, RED],
      ['bar', 15, 10, GREEN],
      ['bar', 25, 0, PAGE],
      ['column', 25, 15, GREEN],
      ['column', 25, 25, PAGE],
      ['clock', 25, 25, GREEN],
      ['clock', 40, -45, GOLD],
      ['clock', 20, -45, PAGE],
      ['polygon', -25, 25, RED],
      ['polygon', 25, -25, PAGE],
      ['grey', -25, 25, '77 77 77'],
      ['glass', 0, 0, '238 110 110'],
      ['light', 0, 0, '255 110 110'],
      ['faded', 40, 0, '238 110 110'],
      ['faded', 0, 0, '178 82 146'],
      ['words', 0, 0, PAGE],
      ['corner', 0, 0, PAGE],
      ['figure', -30, 0, RED],
      ['figure', 30, 0, GREEN],
      ['figure', 0, 0, PAGE],
      ['figure', 0, 40, PAGE],
      ['slots', -50, 50, BLUE],
      ['slots', 0, 50, '255 0 255'],
      ['slots', 50, 50, '221 0 0'],
      ['slots', -50, 0, '221 255 221'],
      ['slots', 30, -10, RED],
      ['slots', 10, 10, PAGE],
      ['streak', -30, 15, '255 255 255'],
      ['streak', 30, -15, '255 255 255'],
      ['streak', 0, 25, PAGE],
      ['rectangle', 25, 25, GREEN],
      ['rectangle', 40, 25, PAGE],
      ['picture', 25, 25, GREEN],
      ['picture', 45, 45, PAGE],
      ['drawn', 10, 20, GREEN],
      ['drawn', 40, 20, PAGE],
      ['drawn', 40, -40, GOLD],
      ['inverted', 10, 20, PAGE],
      ['inverted', 40, 20, GREEN],
      ['nothing', 25, 25, PAGE],
      ['everything', 25, 25, GREEN],
      ['nested', 25, 45, GREEN],
      ['nested', 0, 20, PAGE],
      ['nested', 40, 45, PAGE],
      ['nested', 25, -25, PAGE],
    ];
    expect(await wrong(points)).toEqual([]);
    expect(said).toEqual([]);
  });

  test('what changes is drawn anew', async () => {
    await page.evaluate(() => {
      const cell = (name: string) => window.showcase.stage.root.child(name)!;
      const figure = cell('figure').components[0] as Skeleton;
      figure.play('turn');
      figure.setSlot('secret', 1);
      figure.skin = 'party';
      cell('stack').children[0]!.zIndex = 2;
      cell('tiled').active = false;
      cell('grey').children[0]!.destroy();
      cell('plain').children[0]!.setParent(cell('column'));
      cell('bar').children[0]!.x = 50;
      (cell('rectangle').children[0]!.components[0] as Mask).enabled = false;
    });
    const points: Expected = [
      ['figure', 0, -30, RED],
      ['figure', 0, 0, GOLD],
      ['figure', -40, 0, GOLD],
      ['stack', 40, 0, BLUE],
      ['tiled', -30, -30, PAGE],
      ['grey', 0, 0, PAGE],
      ['plain', 25, 25, PAGE],
      ['column', -25, 45, RED],
      ['bar', -25, 0, PAGE],
      ['rectangle', 40, 25, GREEN],
    ];
    expect(await wrong(points)).toEqual([]);
    expect(said).toEqual([]);
  });

  test('a figure holds any picture, whole or trimmed', async () => {
    await page.evaluate(() => {
      const cell = (name: string) => window.showcase.stage.root.child(name)!;
      const figure = cell('figure').components[0] as Skeleton;
      const frameOf = (name: string) => (cell(name).children[0]!.components[0] as Sprite).frame!;
      figure.hang('left', frameOf('plain'), 40);
      figure.hang('right', frameOf('trimmed'), 40);
    });
    const points: Expected = [
      ['figure', -40, 16, RED],
      ['figure', -20, -4, GOLD],
      ['figure', 20, 16, GREEN],
      ['figure', 40, 16, GOLD],
      ['figure', 30, -4, PAGE],
    ];
    expect(await wrong(points)).toEqual([]);
  });

  test('words change with their text and with a font that comes late', async () => {
    let send = () => {};
    const sent = new Promise<void>(resolve => (send = resolve));
    await page.route('**/*.woff2', async route => {
      await sent;
      await route.continue();
    });
    await page.reload();
    await page.waitForFunction(() => 'showcase' in window);
    const ink = () => page.evaluate(() => window.showcase.ink('small'));
    const thin = await ink();
    expect(thin).toBeGreaterThan(0.01); // whatever font the machine has
    send();
    await page.evaluate(() => document.fonts.ready);
    await expect.poll(ink).toBeGreaterThan(thin * 1.1);
    await page.evaluate(() => {
      (window.showcase.stage.root.child('small')!.components[0] as Label).text = '';
    });
    expect(await ink()).toBe(0);
  });

  test('another window size and a lost graphics card leave the picture whole', async () => {
    await page.setViewportSize({ width: 800, height: 500 });
    await expect.poll(() => page.evaluate(() => window.showcase.stage.width)).toBeGreaterThan(2000);
    expect(await wrong([['nested', 25, 45, GREEN]])).toEqual([]);
    await page.evaluate(async () => {
      const screen = document.querySelector('canvas')!;
      const card = screen.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
      card.loseContext();
      await new Promise(resolve => setTimeout(resolve, 50));
      const back = new Promise(resolve => screen.addEventListener('webglcontextrestored', resolve));
      card.restoreContext();
      await back;
    });
    expect(await wrong([['picture', 25, 25, GREEN]])).toEqual([]);
    expect(await page.evaluate(() => window.showcase.ink('words'))).toBe(0); // red words on a pale page
    expect(await page.evaluate(() => window.showcase.ink('small'))).toBeGreaterThan(0.05);
  });

  test('a monitor with other pixels is drawn as sharply, at the same size of the window', async () => {
    const monitor = await page.context().newCDPSession(page);
    const size = { width: 375, height: 667, mobile: false };
    const pixels = () => page.evaluate(() => document.querySelector('canvas')!.width);
    for (const deviceScaleFactor of [1, 2, 1]) {
      await monitor.send('Emulation.setDeviceMetricsOverride', { ...size, deviceScaleFactor });
      await expect.poll(pixels).toBe(375 * deviceScaleFactor);
    }
  });

  test('fingers arrive where they touch, each on its own', async () => {
    await page.evaluate(() => {
      const { stage } = window.showcase;
      const heard: string[] = [];
      Object.assign(window, { heard });
      for (const name of ['plain', 'mirrored']) {
        const node = stage.root.child(name)!.children[0]!;
        for (const kind of ['touchStart', 'touchMove', 'touchEnd', 'touchCancel']) {
          node.on(kind, ({ at }: Touch) => heard.push(`${kind} ${name} ${Math.round(at.x)} ${Math.round(at.y)}`));
        }
      }
    });
    const heard = () => page.evaluate(() => (window as unknown as { heard: string[] }).heard.splice(0));
    const session = await page.context().newCDPSession(page);
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel', ...points: [number, number][]) =>
      session.send('Input.dispatchTouchEvent', { type, touchPoints: points.map(([x, y], id) => ({ x, y, id })) });

    // Two units are a pixel of the page; the cells lie at its upper edge.
    await touch('touchStart', [40, 40], [190, 40]);
    await touch('touchMove', [40, 40], [190, 600]);
    await touch('touchEnd');
    await touch('touchStart', [40, 40]);
    await touch('touchCancel');
    expect(await heard()).toEqual([
      'touchStart plain 80 1254',
      'touchStart mirrored 380 1254',
      'touchMove mirrored 380 134',
      'touchEnd plain 80 1254',
      'touchCancel mirrored 380 134',
      'touchStart plain 80 1254',
      'touchCancel plain 80 1254',
    ]);

    await page.mouse.move(40, 40);
    await page.mouse.down();
    await page.mouse.move(40, 700);
    await page.mouse.up();
    expect(await heard()).toEqual(['touchStart plain 80 1254', 'touchMove plain 80 -66', 'touchCancel plain 80 -66']);
    expect(await page.evaluate(() => [scrollY, visualViewport!.scale])).toEqual([0, 1]);
  });

  test('the player writes into a box, and a tap beside it ends that', async () => {
    const { x, y } = await page.evaluate(() => window.showcase.stage.root.child('written')!.worldPosition);
    const written = () =>
      page.evaluate(() => {
        const box = window.showcase.stage.root.child('written')!.components[0] as EditBox;
        return [box.text, document.querySelectorAll('input').length];
      });
    await page.touchscreen.tap(x / 2, 667 - y / 2);
    await page.keyboard.type('abcd');
    expect(await written()).toEqual(['abc', 1]);
    await page.touchscreen.tap(10, 600);
    await page.keyboard.type('d');
    expect(await written()).toEqual(['abc', 0]);
  });
});
