import { clock } from '../clock.ts';
import { stage } from '../stage.ts';
import type { View } from './view.ts';

/** Plays the stage frame by frame. */
export function playFrames(view: View) {
  let last: number | undefined;
  let next = requestAnimationFrame(function tick(now) {
    // After a pause the wall clock tells how long it was: the frames' own clock may have slept with the device.
    const seconds = last === undefined ? (Date.now() - clock.now()) / 1000 : (now - last) / 1000;
    last = now;
    next = requestAnimationFrame(tick); // also after an error
    stage.step(Math.max(0, seconds));
    view.draw();
  });
  return {
    /** The device goes to sleep, or wakes up. */
    turn: () => void (last = undefined),
    stop: () => cancelAnimationFrame(next),
  };
}
