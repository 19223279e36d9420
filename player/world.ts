// Resets the engine before each play, with or without a screen. Also the finger that plays.

import { clock } from '../engine/clock.ts';
import type { Point } from '../engine/geometry.ts';
import { seed } from '../engine/random.ts';
import { stage } from '../engine/stage.ts';
import { fingers } from '../engine/touch.ts';
import { resetSwitches } from '../game/common/switches.ts';

const START = Date.UTC(2026, 0, 15, 10);

/** Begins anew, at the same hour each time. The same `chance` gives the same random numbers. */
export function emptyWorld(chance = 1): void {
  stage.reset();
  clock.reset(START);
  seed(chance);
  resetSwitches();
}

export const finger = {
  down: (place: Point): Promise<void> | void => fingers.start(stage.root, 0, place),
  move: (place: Point) => fingers.move(0, place),
  up: () => fingers.end(0),
};
