import { stage } from '../stage.ts';
import type { View } from './view.ts';

/** A view that has drawn nothing for longer has slept, and the time of a frame begins when it wakes. */
const SLEEP_SECONDS = 1;
const FIRST_FRAME = 1 / 60;

/** Plays the stage frame by frame, until the function that it gives is called. */
export function playFrames(view: Pick<View, 'draw'>): () => void {
  let last: number | undefined;
  let next = requestAnimationFrame(function tick(now) {
    const seconds = Math.max(0, (now - (last ?? now)) / 1000);
    last = now;
    next = requestAnimationFrame(tick); // also after an error
    stage.step(seconds > SLEEP_SECONDS ? FIRST_FRAME : seconds);
    view.draw();
  });
  return () => cancelAnimationFrame(next);
}
