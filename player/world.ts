// How every play begins, with or without a screen, and the finger that plays.

import { clock } from '../engine/clock.ts';
import type { Point } from '../engine/geometry.ts';
import { seed } from '../engine/random.ts';
import { stage } from '../engine/stage.ts';
import { fingers } from '../engine/touch.ts';
import { resetSwitches } from '../game/common/switches.ts';

const START = Date.UTC(2026, 0, 15, 10);

/** As if the game had just been opened, at the same hour and with the same chance each time. */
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
