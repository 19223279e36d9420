/*
 * Checks the shapes that are told by corners, first for single strokes and then for a second
 * stroke judged together with the first. The strokes are made by spacing points evenly between
 * corners, and their number decides which way of looking for a corner is tried.
 */
import { expect, test } from 'vitest';
import { checkPointsShape } from './strokes.ts';

/** A stroke through these corners, as a finger draws it. */
function stroke(points: number, ...corners: readonly (readonly [x: number, y: number])[]) {
  // The first corner itself is left out, so a V with 12 points a leg has 24 and is searched for
  // corners, while 4 a leg makes 8, few enough for the short rule.
  return corners.slice(1).flatMap(([x, y], i) => {
    const [left, top] = corners[i]!;
    return Array.from({ length: points }, (_, step) => {
      const share = (step + 1) / points;
      return { x: left + (x - left) * share, y: top + (y - top) * share };
    });
  });
}

// Direction matters here: the same V drawn from the right has no corner that counts and is a line.
test.each([
  ['a V from the left', 'tick', stroke(12, [0, 40], [30, 0], [100, 90])],
  ['a V from the right', 'line', stroke(12, [100, 90], [30, 0], [0, 40])],
  ['a quick V', 'tick', stroke(4, [0, 40], [30, 0], [100, 90])],
  ['a W', 'none', stroke(12, [0, 60], [30, 0], [60, 60], [90, 0], [120, 60])],
  ['a line down', 'line', stroke(12, [0, 60], [60, 0])],
  ['a tap', 'none', stroke(1, [0, 0], [0, 0])],
] as const)('%s is a %s', (_, shape, points) => {
  expect(checkPointsShape(points)).toBe(shape);
});

const fall = stroke(8, [0, 60], [60, 0]);
test.each([
  ['across the first one', 'cross', fall, stroke(8, [60, 60], [0, 0])],
  ['across the first one, and narrow', 'cross', stroke(8, [0, 90], [25, 0]), stroke(8, [25, 90], [0, 0])],
  ['beside the first one', 'none', fall, stroke(8, [160, 60], [100, 0])],
  ['from the foot of the first one', 'tick', stroke(5, [0, 40], [30, 0]), stroke(12, [28, 4], [100, 90])],
  ['down to the foot of the first one, and a little too far', 'tick', fall, stroke(12, [120, 110], [50, -8])],
] as const)('a second stroke %s makes: %s', (_, shape, first, second) => {
  // The newest stroke goes first, and the earlier one after it.
  expect(checkPointsShape(second, first)).toBe(shape);
});
