import { stage } from '../stage.ts';
import type { View } from './view.ts';

/** Plays the stage frame by frame, until the function that it gives is called. */
export function playFrames(view: View): () => void {
  let last: number | undefined;
  let next = requestAnimationFrame(function tick(now) {
    const seconds = (now - (last ?? now)) / 1000;
    last = now;
    next = requestAnimationFrame(tick); // also after an error
    stage.step(Math.max(0, seconds));
    view.draw();
  });
  return () => cancelAnimationFrame(next);
}
