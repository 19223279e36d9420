import { type Browser, chromium, type Page } from 'playwright-core';
import { createServer, type ViteDevServer } from 'vite';
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { Playing } from '../../engine/audio.ts';
import { makeSound, type SoundName } from './index.ts';

const browserPath = process.env.BROWSER_PATH;
if (!browserPath) console.log('There is no Chromium here: whether sounds are heard is not tested.');

/** The page plays before anybody has touched it, so this cannot be asked for from outside: that counts as a touch. */
const PAGE = `<body style="height: 100vh"><script type="module">
  import { webSpeaker } from '/engine/view/sound.ts';
  const connect = AudioNode.prototype.connect;
  let ear;
  AudioNode.prototype.connect = function (to, ...rest) {
    if (to === this.context.destination) connect.call(this, (ear = new AnalyserNode(this.context)));
    return connect.call(this, to, ...rest);
  };
  const speaker = webSpeaker();
  const load = async name => speaker.decode(await (await fetch('/heard/' + name)).arrayBuffer());
  const [dog, bell, alarm] = await Promise.all(['dog', 'bell', 'alarm'].map(load));
  const ended = [];
  const play = (name, clip, loop) => speaker.play(clip, { loop, volume: 1, onEnd: () => ended.push(name) });
  const loudest = async ms => {
    const samples = new Float32Array(ear.fftSize);
    let most = 0;
    for (const end = performance.now() + ms; performance.now() < end; await new Promise(next => setTimeout(next, 15))) {
      ear.getFloatTimeDomainData(samples);
      most = Math.max(most, ...samples.map(Math.abs));
    }
    return most;
  };
  play('early', dog, false);
  const loop = play('loop', alarm, true);
  loop.setVolume(0);
  addEventListener('pointerdown', () => play('tap', bell, false), { once: true });
  window.heard = { ended, loop, loudest };
</script>`;
declare const window: { heard: { ended: string[]; loop: Playing; loudest(ms: number): Promise<number> } };

let server: ViteDevServer;
let browser: Browser;
let page: Page;

beforeAll(async () => {
  if (!browserPath) return;
  const root = new URL('../..', import.meta.url).pathname;
  server = await createServer({
    root,
    configFile: false,
    logLevel: 'error',
    server: { port: 0, hmr: false },
    optimizeDeps: { noDiscovery: true },
  });
  await server.listen();
  const args = ['--autoplay-policy=document-user-activation-required'];
  browser = await chromium.launch({ executablePath: browserPath, args });
  page = await browser.newPage({ hasTouch: true });
  await page.route('**/heard/*', async route => {
    const name = route.request().url().split('/').at(-1)!;
    if (name === 'page') return route.fulfill({ contentType: 'text/html', body: PAGE });
    return route.fulfill({ body: Buffer.from(await makeSound({ sound: name as SoundName })) });
  });
});
afterAll(async () => {
  await browser?.close();
  await server?.close();
});

test.skipIf(!browserPath)('a page is heard from the first tap on', async () => {
  const loudest = (ms: number) => page.evaluate(ms => window.heard.loudest(ms), ms);
  await page.goto(`${server.resolvedUrls!.local[0]}heard/page`);
  await page.waitForTimeout(1500); // "early" passes unheard

  await page.touchscreen.tap(50, 50);
  expect(await loudest(500), 'the sound of the tap itself').toBeGreaterThan(0.1);
  await page.waitForFunction(() => window.heard.ended.includes('tap'));
  expect(await loudest(200), 'a loop at volume 0').toBeLessThan(0.001);

  await page.evaluate(() => window.heard.loop.setVolume(1));
  expect(await loudest(1100), 'the loop, long after its file is over').toBeGreaterThan(0.1);
  await page.evaluate(() => window.heard.loop.pause());
  await expect.poll(() => loudest(200), { message: 'the loop while it pauses' }).toBeLessThan(0.001);
  await page.evaluate(() => window.heard.loop.resume());
  expect(await loudest(1100), 'the loop after its pause').toBeGreaterThan(0.1);
  await page.evaluate(() => window.heard.loop.stop());
  await expect.poll(() => loudest(200), { message: 'the loop when it was stopped' }).toBeLessThan(0.001);
  expect(await page.evaluate(() => window.heard.ended)).toEqual(['early', 'tap']);
});
