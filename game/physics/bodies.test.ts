/*
 * Makes bodies through the factories of Torque and compares their measures with numbers worked out
 * by hand. No world is involved, so only the geometry and the weights are at work. Fresh bodies
 * come first, then a composite that is moved and turned, and last an outline without area.
 */
import { describe, expect, test } from 'vitest';
import { Composite } from './body/composite.ts';
import { Polygon } from './body/polygon.ts';
import { Torque } from './torque.ts';

const { body } = Torque;
/**
 * An L of three unit squares. It is not convex, so one Polygon cannot hold it; its middle lies at
 * (0.5 + 1.5 + 0.5) / 3 = 5/6 both ways.
 */
const CORNER = [
  [0, 0],
  [2, 0],
  [2, 1],
  [1, 1],
  [1, 2],
  [0, 2],
] as const;

describe('a body', () => {
  test('knows its measures', () => {
    const circle = body.Circle(10, 20, 5, { mass: 2 });
    expect(circle).toMatchObject({ position: { x: 10, y: 20 }, inertia: 25, invMass: 0.5 });
    expect(circle.area).toBeCloseTo(25 * Math.PI);
    expect(circle.density).toBeCloseTo(2 / circle.area);
    expect(circle.bound).toMatchObject({ min: { x: 5, y: 15 }, max: { x: 15, y: 25 } });
    const box = body.Rect(0, 0, 4, 2, { mass: 3 });
    // The origin is a corner, the position the middle. The inertia is 3 * (16 + 4) / 12 = 5.
    expect(box).toMatchObject({ position: { x: 2, y: 1 }, inertia: 5, area: 8 });
    expect(body.Rect(0, 0, 4, 2, { density: 2 }).mass).toBe(16);
  });

  test('is the same whichever way round its corners are given, and whichever comes first', () => {
    const outlines = [
      CORNER,
      [...CORNER].reverse(),
      [...CORNER.slice(3), ...CORNER.slice(0, 3)],
      [...CORNER, CORNER[0]],
    ];
    for (const points of outlines) {
      const options = { mass: 3 };
      const made = body.Polygon(100, 50, points, options);
      expect(made).toBeInstanceOf(Composite);
      expect(made).toMatchObject({ origin: { x: 100, y: 50 }, mass: 3, area: expect.closeTo(3) });
      expect([made.position.x, made.position.y]).toEqual([expect.closeTo(100 + 5 / 6), expect.closeTo(50 + 5 / 6)]);
      for (const part of made.parts) expect(part.mass).toBeCloseTo(part.area);
      // Three squares of weight 1, each by itself and around the common middle.
      const apart = [0.5, 1.5, 0.5].map((x, i) => (x - 5 / 6) ** 2 + ([0.5, 0.5, 1.5][i]! - 5 / 6) ** 2);
      // A unit square of weight 1 has an inertia of 1/6 by itself. The squared distances are 2/9,
      // 5/9 and 5/9, so the whole is 1/2 + 4/3.
      expect(made.inertia).toBeCloseTo(3 / 6 + apart.reduce((sum, one) => sum + one));
      expect(made.isContains(100.5, 51.5)).toBe(true);
      expect(made.isContains(101.5, 51.5)).toBe(false);
    }
  });

  test('of several parts is flat, and its parts follow it', () => {
    const inner = body.Composite([body.Circle(0, 0, 5, { mass: 1 }), body.Circle(20, 0, 5, { mass: 1 })]);
    const all = body.Composite([inner, body.Rect(5, -5, 10, 10, { mass: 2 })], { static: true, mask: 7 });
    expect(all.parts).toHaveLength(3);
    expect(all).toMatchObject({ mass: 4, position: { x: 10, y: 0 }, invMass: 0 });
    for (const part of all.parts) expect(part).toMatchObject({ parent: all, static: true, mask: 7 });
    all.setPosition(110, 50);
    all.rotate(Math.PI / 2);
    // The move brings this circle to (100, 50), 10 left of the middle. The quarter turn takes
    // (-10, 0) to (0, -10), hence (110, 40).
    expect(all.parts[0]!.position).toMatchObject({ x: expect.closeTo(110), y: expect.closeTo(40) });
    expect(all.bound.min).toMatchObject({ x: expect.closeTo(105), y: expect.closeTo(35) });
    expect(all.isContains(110, 62)).toBe(true);
  });

  test('needs three corners that are no line', () => {
    const line = body.Polygon(0, 0, [
      [0, 0],
      [1, 1],
      [2, 2],
    ]);
    expect(line).toBeInstanceOf(Polygon);
    expect(line.isContains(1, 1)).toBe(false);
  });
});
