// The page: the game from its start. For whoever makes levels the address may name one: ?preview=29908 shows it with its
// tips and answers at hand, ?level=29908 quite alone.

import '../engine/old-phones.ts';
import { clock } from '../engine/clock.ts';
import { events } from '../engine/events.ts';
import { findComponentsWith } from '../engine/prefab.ts';
import { Sprite } from '../engine/sprite.ts';
import { stage } from '../engine/stage.ts';
import { storage } from '../engine/storage.ts';
import { run } from '../engine/view/run.ts';
import { loadPrefab } from './common/bundle.ts';
import { findModule } from './modules.ts';
import { page } from './services/patience.ts';
import { startGame } from './start.ts';

/** Lists the font's files: the last one has the letters of the first screens. In the page itself it would hold up everything. */
const FONT = './font/GameFont.css';
const faces = () => [...document.fonts].map(face => () => face.load().catch(() => {}));
const font = new Promise(resolve => {
  const sheet = Object.assign(document.createElement('link'), { rel: 'stylesheet', href: FONT, onerror: resolve });
  sheet.onload = () => resolve(faces().at(-1)?.());
  document.head.append(sheet);
});
findComponentsWith(findModule);
page.openAnew = () =>
  void fetch(location.href, { cache: 'no-store' })
    .then(({ ok }) => ok && location.reload())
    .catch(() => {});

/** Without the font the device's own will do. */
const LONGEST_FONT_SECONDS = 5;
try {
  await run(document.body);
} catch (error) {
  document.body.textContent = '这个浏览器画不出游戏，换一个新一点的试试';
  throw error;
}
await Promise.race([font, clock.wait(LONGEST_FONT_SECONDS * 1000)]);
events.once('touched', () => faces().map(load => load()));

/** The browser's way back leads one step back in the game first. It passes over steps made without a touch, so some lie ready. */
const MOST_STEPS = 9;
let steps = Number(history.state);
let isLeaving = false;
events.on('touched', () => {
  isLeaving = false;
  while (steps < MOST_STEPS) history.pushState(++steps, '');
});
/** In place of the page's own. */
window.onpopstate = ({ state }) => {
  const isForward = Number(state) > steps;
  steps = Number(state);
  if (isForward) return;
  const step = { isTaken: false };
  if (!isLeaving) events.emit('back', step);
  isLeaving = !step.isTaken;
  if (isLeaving) history.go(-steps || -1); // to the game's first step, and from there to the page before it
};

const wish = new URLSearchParams(location.search);
const [level, preview] = [wish.get('level'), wish.get('preview')].map(Number);
if (preview) storage.setItem('zoviv_level_last_id', `-${preview}`);
if (level) stage.show((await loadPrefab('level', `prefab/level/vulko_qiv_level-${level}`)).build());
else if (preview) stage.show((await loadPrefab('local', 'prefab/levelPreview')).build());
else startGame();

/** The page's own sign stands until there is something else to see. */
function removeSign(): void {
  if (stage.root.all().some(node => node.get(Sprite))) document.getElementById('sign')!.remove();
  else stage.nextFrame(removeSign);
}
removeSign();
