// A phone on which a built package runs: the page is its screen, its loudspeaker and its player's fingers. The address
// says which host it is, ?host=wx, and what page.ts reads there.

import type { RuntimeName } from '../../game/MyPlatform/runtimes.ts';
import type { Mood } from './phone.ts';
import { phoneOnPage } from './screen.ts';
import type { Begin, ToPage } from './worker.ts';

/**
 * Moves the game into a worker and does on the page what needs a document: the visible canvas,
 * audio elements, localStorage, the layers of phoneOnPage and pointer events. One Begin message
 * carries the address's wishes, the kept progress and the canvas to the worker. After it short
 * messages run both ways: the worker asks, plays, keeps or wants a banner, and the page sends back
 * answers, ended sounds, fingers and visibility.
 */
const SHELF = 'package:';
const wishes = Object.fromEntries(new URLSearchParams(location.search));
const phone = phoneOnPage();
const screen = document.createElement('canvas');
Object.assign(screen.style, { display: 'block', width: '100%', height: '100%', touchAction: 'none' });
document.body.append(screen);

const worker = new Worker(new URL('./worker.ts', import.meta.url), { type: 'module' });
const canvas = screen.transferControlToOffscreen();
const begin: Begin = {
  canvas,
  name: (wishes.host ?? 'wx') as RuntimeName,
  size: { windowWidth: innerWidth, windowHeight: innerHeight, pixelRatio: devicePixelRatio },
  mood: wishes as Mood,
  launch: { ...wishes, query: wishes },
  folder: new URL('/package/', location.href).href,
  shelf: Object.fromEntries(
    Object.entries(localStorage).flatMap(([key, value]) =>
      key.startsWith(SHELF) ? [[key.slice(SHELF.length), value]] : [],
    ),
  ),
};
// The canvas is in the transfer list because an OffscreenCanvas cannot be copied. This must be the
// first message, since the worker takes its first one for Begin.
worker.postMessage(begin, [canvas]);

const sounds = new Map<number, HTMLAudioElement>();
let takeOff = () => {};

worker.addEventListener('error', event => console.error(event.message));
worker.addEventListener('message', async ({ data }: MessageEvent<ToPage>) => {
  if ('ask' in data) worker.postMessage({ id: data.id, yes: await phone[data.ask](data.words) });
  else if ('sound' in data) {
    const { sound: id, act, src, loop, volume } = data;
    const player = sounds.get(id) ?? new Audio(src);
    // Only a new player gets the listener, so a sound that is paused and played again tells of its
    // end once.
    if (!sounds.has(id)) player.addEventListener('ended', () => worker.postMessage({ ended: id }));
    sounds.set(id, player);
    Object.assign(player, { loop, volume });
    if (act === 'play')
      player.play().catch(() => {}); // not before the first touch
    else player.pause();
    if (act === 'stop') sounds.delete(id);
  } else if ('keep' in data) {
    if (data.value === null) localStorage.removeItem(SHELF + data.keep);
    else localStorage.setItem(SHELF + data.keep, data.value);
  } else if ('banner' in data) {
    // The old strip goes first, so a second banner never lies on top of one that nobody can
    // remove.
    takeOff();
    takeOff = data.banner ? phone.banner() : () => {};
  }
});

const touch = (kind: string) => (event: PointerEvent) => {
  const { pointerId: identifier, clientX, clientY } = event;
  // Keeps moves and the end coming to the canvas when the finger slides off it.
  if (kind === 'start') screen.setPointerCapture(identifier);
  // A mouse also moves with no button down; buttons is 0 then, and nothing is sent.
  if (kind !== 'move' || event.buttons)
    worker.postMessage({ touch: kind, fingers: [{ identifier, clientX, clientY }] });
};
screen.addEventListener('pointerdown', touch('start'));
screen.addEventListener('pointermove', touch('move'));
screen.addEventListener('pointerup', touch('end'));
screen.addEventListener('pointercancel', touch('cancel'));
document.addEventListener('visibilitychange', () => worker.postMessage({ hidden: document.hidden }));
