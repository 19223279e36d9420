// Runs before the game and puts the host's object on the page. The address says how the host feels and how the player
// came: ?video=fails, ?video=late, ?video=silent, ?video=twice, ?video=once, ?share=silent, ?scene=021036, ?from=sidebar_new

import { runtimeOf } from '../../game/MyPlatform/runtimes.ts';
import { androidApp, iosApp, zuiyouApp } from './apps.ts';
import { miniGameHost } from './miniGame.ts';
import type { Mood } from './phone.ts';
import { phoneOnPage } from './screen.ts';

const wishes = Object.fromEntries(new URLSearchParams(location.search));
const mood = wishes as Mood;
const phone = phoneOnPage();
const target: string = import.meta.env.VITE_TARGET;
const name = runtimeOf(target);
if (name) {
  const host = miniGameHost(name, phone, mood, { ...wishes, query: wishes });
  Object.assign(globalThis, host.globals);
  document.addEventListener('visibilitychange', () => (document.hidden ? host.leave() : host.comeBack()));
} else if (target.startsWith('ANDROID')) Object.assign(globalThis, androidApp(phone, mood, globalThis));
else if (target === 'H5_zuiyou') Object.assign(globalThis, zuiyouApp(phone, mood));
else if (target.startsWith('IOS')) {
  const { begin, ...app } = iosApp(phone, mood, globalThis, localStorage);
  Object.assign(globalThis, app);
  const wait = setInterval(() => {
    if (!('sendBMSVersion' in globalThis)) return;
    clearInterval(wait);
    begin();
  }, 100);
}
