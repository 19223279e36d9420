// A stage in a browser whose time is moved by hand: as fast as the machine can, and the same each time.

import { assets } from '../../engine/assets.ts';
import { onError } from '../../engine/errors.ts';
import { findComponentsWith } from '../../engine/prefab.ts';
import { DESIGN, stage } from '../../engine/stage.ts';
import { webFiles } from '../../engine/view/files.ts';
import { View } from '../../engine/view/view.ts';
import { findModule } from '../../game/modules.ts';
import { emptyWorld, finger } from '../../player/world.ts';

const FRAME = 1 / 30;

export const canvas = document.createElement('canvas');
export let view: View;

export async function openTheatre(): Promise<void> {
  const sheet = Object.assign(document.createElement('link'), { rel: 'stylesheet', href: '/font/GameFont.css' });
  await new Promise(resolve => {
    sheet.onload = resolve;
    document.head.append(sheet);
  });
  await Promise.all([...document.fonts].map(face => face.load()));
  view = await View.on(canvas, '#ffffff', devicePixelRatio);
  assets.files = webFiles('/');
  assets.pictures = 'webp';
  findComponentsWith(findModule);
}

/** A new world, with so many pixels for each unit of the screen. What goes wrong in it is told to `problems`. */
export function newWorld(pixels: number, problems: string[] = []): void {
  emptyWorld();
  view.resize(DESIGN.width * pixels, DESIGN.height * pixels);
  onError(error => problems.push(error instanceof Error ? error.message : String(error)));
}

const { port1: ear, port2: mouth } = new MessageChannel();
/** Lets promises and arriving files go on, without the delay that a browser puts before a timer. */
const turn = () =>
  new Promise<void>(resolve => {
    ear.onmessage = () => resolve();
    mouth.postMessage(0);
  });

export async function filesArrive(): Promise<void> {
  do await turn();
  while (assets.loading > 0);
}

/** Hands that touch the stage while `step` runs each of its frames. */
export const handsWith = (step: (seconds: number) => void = seconds => stage.step(seconds)) => ({
  ...finger,
  async wait(seconds: number) {
    for (let left = seconds; left > 1e-9; left -= FRAME) {
      await filesArrive();
      step(FRAME);
    }
  },
});
