import { stage } from '../stage.ts';
import type { View } from './view.ts';

/** A view that has drawn nothing for longer has slept, and the time of a frame begins when it wakes. */
const SLEEP_SECONDS = 1;
const FIRST_FRAME = 1 / 60;
/** Screens that show more than a hundred pictures a second get every other one: nobody sees the rest, and they cost power. */
const SHORTEST_FRAME_MS = 9.5;

/** Plays the stage frame by frame. */
export function playFrames(view: Pick<View, 'draw'>): void {
  let last: number | undefined;
  requestAnimationFrame(function tick(now) {
    requestAnimationFrame(tick); // also after an error
    if (last !== undefined && now >= last && now - last < SHORTEST_FRAME_MS) return;
    const seconds = Math.max(0, (now - (last ?? now)) / 1000);
    last = now;
    stage.step(seconds > SLEEP_SECONDS ? FIRST_FRAME : seconds);
    view.draw();
  });
}
