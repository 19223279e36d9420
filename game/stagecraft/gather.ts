// Moves things that can be pushed together, such as buttons, so that players see it.

import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { tween } from '../../engine/tween.ts';

/** The seconds of each part of the movement. */
const GATHERS = { waits: 0.4, there: 0.3, stays: 0.7, back: 0.3, rests: 0.8 } as const;
/** Together they are smaller and aslant, so that they lie edge to edge and none covers another. */
const HUDDLE = { scale: 0.82, near: 0.87, angle: 6 } as const;

/** The things come together and go home again, over and over. `settle` ends it. */
export function gather(things: readonly Node[], homes: readonly Point[]): void {
  const middle = homes.reduce((sum, { x }) => sum + x, 0) / homes.length;
  for (const [i, thing] of things.entries()) {
    const { x } = homes[i]!;
    const { scale, near, angle } = HUDDLE;
    const leaning = { x: middle + (x - middle) * near, scale, angle: Math.sign(x - middle) * angle };
    tween(thing)
      .wait(GATHERS.waits)
      .to(GATHERS.there, leaning, 'backOut')
      .wait(GATHERS.stays)
      .to(GATHERS.back, { x, scale: 1, angle: 0 }, 'sineInOut')
      .wait(GATHERS.rests)
      .forever()
      .start();
  }
}

/** Puts the things home at once, and lets them rest. */
export function settle(things: readonly Node[], homes: readonly Point[]): void {
  for (const [i, thing] of things.entries()) {
    thing.stopTweens();
    Object.assign(thing, { position: homes[i], scale: 1, angle: 0 });
  }
}
