// The page: the game from its start. For whoever makes levels the address may name one: ?preview=29908 shows it with its
// tips and answers at hand, ?level=29908 quite alone.

import '../engine/old-phones.ts';
import { clock } from '../engine/clock.ts';
import { events } from '../engine/events.ts';
import { findComponentsWith } from '../engine/prefab.ts';
import { Sprite } from '../engine/sprite.ts';
import { stage } from '../engine/stage.ts';
import { run } from '../engine/view/run.ts';
import { loadPrefab } from './common/bundle.ts';
import { findModule } from './modules.ts';
import './screens/first.ts';
import { page, whenLineRests } from './services/patience.ts';
import { startGame } from './start.ts';

/** Lists the font's files: the last one has the letters of the first screens. In the page itself it would hold up everything. */
const FONT = './font/GameFont.css';
const faces = () =>
  [...document.fonts].filter(({ family }) => family !== 'Sign').map(face => () => face.load().catch(() => {}));
const sheet = new Promise<unknown>(resolve => {
  const link = document.createElement('link');
  document.head.append(Object.assign(link, { rel: 'stylesheet', href: FONT, onload: resolve, onerror: resolve }));
});
const font = sheet.then(() => faces().at(-1)?.());
window.onerror = null; // this browser can read the code
findComponentsWith(findModule);
page.openAnew = () =>
  void fetch(location.href, { cache: 'no-store' })
    .then(({ ok }) => ok && location.reload())
    .catch(() => {});

/** Without the font the device's own will do. */
const LONGEST_FONT_SECONDS = 5;
try {
  const { view } = await run(document.body);
  // Safari leaves out letters whose font is on its way, and only the font itself tells that it has come.
  sheet.then(() => [...document.fonts].map(face => face.loaded.then(() => view.redraw()).catch(() => {})));
} catch (error) {
  document.getElementById('sign')!.textContent = '这个浏览器画不出游戏，打开它的硬件加速，或换一个浏览器试试';
  throw error;
}
await Promise.race([font, clock.wait(LONGEST_FONT_SECONDS * 1000)]);
/** The first file has all letters that are seldom needed, and is larger than all else. */
const REST_SECONDS = 1;
events.once('touched', async () => {
  const [seldom, ...soon] = faces();
  for (const load of soon) load();
  await whenLineRests(REST_SECONDS);
  seldom?.();
});

/** The browser's way back leads one step back in the game first. It passes over steps made without a touch, so some lie ready. */
const MOST_STEPS = 9;
let steps = Number(history.state);
let isLeaving = false;
events.on('touched', () => void (isLeaving = false));
/** For Safari a finger has not touched the page before it is lifted. */
addEventListener('click', layStepsReady, { capture: true });
function layStepsReady(): void {
  while (steps < MOST_STEPS) history.pushState(++steps, '');
}
/** In place of the page's own. */
window.onpopstate = ({ state }) => {
  const isForward = Number(state) > steps;
  steps = Number(state);
  if (isForward) return;
  const step = { isTaken: false };
  if (!isLeaving) events.emit('back', step);
  isLeaving = !step.isTaken;
  if (isLeaving)
    history.go(-steps || -1); // to the game's first step, and from there to the page before it
  else if (steps === 0) layStepsReady(); // Firefox goes back over all steps at once that were not touched
};

const wish = new URLSearchParams(location.search);
const [level, preview] = [wish.get('level'), wish.get('preview')].map(Number);
if (level) stage.show((await loadPrefab('level', `prefab/level/vulko_qiv_level-${level}`)).build());
else if (preview) {
  const scene = (await loadPrefab('local', 'prefab/levelPreview')).build();
  Object.assign(scene.components[0]!, { _levelID: -preview }); // the last level that was seen may be another page's
  stage.show(scene);
} else startGame();

/** The page's own sign stands until there is something else to see. */
function removeSign(): void {
  if (stage.root.all().some(node => node.get(Sprite))) document.getElementById('sign')!.remove();
  else stage.nextFrame(removeSign);
}
removeSign();
