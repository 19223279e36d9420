// Runs before the game and puts the host's object on the page. The address says how the host feels and how the player
// came: ?video=fails, ?video=silent, ?video=twice, ?share=silent, ?scene=021036, ?from=sidebar_new

import type { RuntimeName } from '../../game/MyPlatform/runtimes.ts';
import { miniGameHost } from './miniGame.ts';
import type { Mood } from './phone.ts';
import { phoneOnPage } from './screen.ts';

/** By the first word of a build target's name. */
const RUNTIMES: Readonly<Record<string, RuntimeName>> = {
  WX: 'wx',
};

const wishes = Object.fromEntries(new URLSearchParams(location.search));
const phone = phoneOnPage();
const family = (import.meta.env.VITE_TARGET as string).split('_')[0]!;
const runtime = RUNTIMES[family];
if (runtime) {
  const host = miniGameHost(runtime, phone, wishes as Mood, wishes);
  Object.assign(globalThis, host.globals);
  document.addEventListener('visibilitychange', () => (document.hidden ? host.leave() : host.comeBack()));
}
