/*
 * Checks where the showing hand begins and ends a swipe when its spot lies near an edge.
 */
import { expect, test } from 'vitest';
import { PULLS, pullOnScreen } from './gestures.ts';

const CORNER = { x: 375, y: 667 };

// From x -340 the goal stops at -360, 15 short of the edge. Those 20 are less than the shortest
// swipe of 85, so the start moves to -275.
test.each([
  ['in the middle', { x: 0, y: 0 }, 'left', { x: 0, y: 0 }, { x: -130, y: 0 }],
  ['near the left edge', { x: -240, y: 50 }, 'left', { x: -240, y: 50 }, { x: -360, y: 50 }],
  ['at the left edge', { x: -340, y: 50 }, 'left', { x: -275, y: 50 }, { x: -360, y: 50 }],
  ['at the right edge', { x: 350, y: 0 }, 'right', { x: 275, y: 0 }, { x: 360, y: 0 }],
  ['at the lower edge', { x: 350, y: -640 }, 'down', { x: 350, y: -567 }, { x: 350, y: -652 }],
] as const)('a hand that swipes %s stays on the screen', (_where, at, way, start, goal) => {
  expect(pullOnScreen(at, PULLS[way], CORNER)).toEqual([start, goal]);
});
