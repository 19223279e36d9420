/*
 * Checks the settings, vector, matrix, box and polygon helpers under the physics engine, without
 * making a body or a world. Most cases use shapes small enough to work out by hand, and compare
 * whole results. The last one cuts random outlines instead and checks what must hold for each of
 * them, from a fixed seed so that a failure comes back on the next run.
 */
import { describe, expect, test } from 'vitest';
import { random, seed } from '../../engine/random.ts';
import { Arcs } from './common/arcs.ts';
import { Bound } from './common/bound.ts';
import { Util } from './common/util.ts';
import { Vertices } from './common/vertices.ts';
import { Matrix } from './math/matrix.ts';
import { Vector } from './math/vector.ts';

const v = (x: number, y: number) => new Vector(x, y);
const shape = (...points: [number, number][]) => points.map(([x, y]) => v(x, y));
/**
 * Plain pairs keep the expected lists short. `toEqual` still tells -0 from 0 in them, which is why
 * some zeros below carry a sign.
 */
const flat = (list: readonly Vector[]) => list.map(({ x, y }) => [x, y]);

describe('settings', () => {
  test('only those that are known are taken over, records field by field', () => {
    const target = { a: 0, gravity: { x: 0, y: 9 } };
    // `Engine`, `TimeStepper` and `Sleeping` all rely on this: they merge the same options object,
    // and each picks the fields it has. Here `z` is dropped, and `x` survives because `gravity` is
    // entered, not replaced.
    Util.merge(target, { a: 1, z: 2, gravity: { y: -9 } });
    expect(target).toEqual({ a: 1, gravity: { x: 0, y: -9 } });
    Util.extend(target, { z: 2, gravity: { z: 3 } });
    expect(target).toEqual({ a: 1, z: 2, gravity: { x: 0, y: -9, z: 3 } });
  });

  test('pairs have one name, and equals keep their order', () => {
    // The smaller number goes first, compared as a number: as text, 10 would come before 9.
    expect([Util.compositeId(7, 3), Util.compositeId(3, 7), Util.compositeId(10, 9)]).toEqual(['3.7', '3.7', '9.10']);
    const list = ['b1', 'a1', 'b2', 'a2'];
    // Only the letter is compared, so the digits show whether equals have changed places.
    Util.insertSort(list, (a, b) => a.charCodeAt(0) - b.charCodeAt(0));
    expect(list).toEqual(['a1', 'a2', 'b1', 'b2']);
  });
});

describe('vectors and matrices', () => {
  test('turn x towards y', () => {
    // Seen from (1, 1) the point is (1, 0), and a quarter turn makes that (0, 1). The cosine's
    // tiny remainder is lost when 1 is added; around the origin it stays, so the matrix below
    // needs `closeTo`.
    expect(v(2, 1).rot(Math.PI / 2, v(1, 1))).toEqual(v(1, 2));
    const turned = new Matrix().rotate(Math.PI / 2).multiplyVec(v(1, 0));
    expect([turned.x, turned.y]).toEqual([expect.closeTo(0), 1]);
    // A wheel that turns left moves its right end up.
    expect(v(1, 0).croNum(2)).toEqual(v(-0, 2));
  });

  test('have no direction when they are zero, and no inverse when they are flat', () => {
    const zero = v(0, 0);
    expect(zero.nol()).toEqual(v(0, 0));
    const long = v(3, 4);
    // `toBe` checks that the vector itself was changed, with 3 and 4 divided by the length 5.
    expect(long.nol()).toBe(long);
    expect(long).toEqual(v(0.6, 0.8));
    // The determinant is 1 * 4 - 2 * 2 = 0.
    expect(new Matrix(v(1, 2), v(2, 4)).invert()).toBeNull();
    const matrix = new Matrix(v(2, 1), v(1, 3));
    expect(flat([matrix.invert()!.multiply(matrix).r1])).toEqual([[expect.closeTo(1), expect.closeTo(0)]]);
  });

  test('an answer may go into the receiver or an argument', () => {
    const [a, b] = [v(1, 2), v(3, 5)];
    // The answer (1 - 3, 2 - 5) lands in `b`, and `a` keeps its values.
    expect(a.sub(b, b)).toBe(b);
    expect([a, b]).toEqual([v(1, 2), v(-2, -3)]);
    expect(a.nor(a)).toEqual(v(2, -1));
  });
});

describe('boxes', () => {
  // All cases share this box, so the last check in each makes sure that none of the calls has
  // changed it.
  const box = new Bound(v(0, 0), v(10, 10));
  test.each([
    ['beside it', new Bound(v(11, 0), v(12, 5)), null],
    ['touching', new Bound(v(10, 5), v(12, 20)), new Bound(v(10, 5), v(10, 10))],
    ['across', new Bound(v(-5, 4), v(5, 6)), new Bound(v(0, 4), v(5, 6))],
  ])('%s', (_, other, both) => {
    expect(box.intersect(other)).toEqual(both);
    expect(box.isIntersect(other)).toBe(both !== null);
    expect(box.union(other).isContains(other)).toBe(true);
    expect(box).toEqual(new Bound(v(0, 0), v(10, 10)));
  });
});

describe('polygons', () => {
  const square = shape([0, 0], [1, 0], [1, 1], [0, 1]);
  // An L of area 3 whose only inward corner is (1, 1).
  const corner = shape([0, 0], [2, 0], [2, 1], [1, 1], [1, 2], [0, 2]);

  test('are measured', () => {
    expect(Vertices.getArea(square)).toBe(1);
    expect(Vertices.getArea([...square].reverse())).toBe(-1);
    // The lower half has area 2 around x = 1, the upper square area 1 around x = 0.5: 2.5 / 3 is 5
    // / 6.
    expect(Vertices.getCentroid(corner).x).toBeCloseTo(5 / 6);
    // A square of weight 12 turns around its middle as hard as 2, and by the law of Steiner around any other place.
    expect(Vertices.getInertia(square, 12, v(0.5, 0.5))).toBeCloseTo(2);
    expect(Vertices.getInertia(square, 12, v(10.5, 0.5))).toBeCloseTo(2 + 12 * 100);
    const half = shape([0, 0], [1, 0], [0, 1]);
    expect(Vertices.getTriInertia(half, 3)).toBeCloseTo(Vertices.getInertia(half, 3, Vertices.getCentroid(half)));
    // One axis for each edge in order, pointing outwards: the bottom edge (1, 0) gives (0, -1).
    expect(flat(Vertices.getAxes(square).map(({ value }) => value))).toEqual([
      [0, -1],
      [1, -0],
      [0, 1],
      [-1, -0],
    ]);
    // Opposite edges share a direction, and the later one of each pair is kept.
    expect(Vertices.uniqueAxes(Vertices.getAxes(square)).map(({ index }) => index)).toEqual([2, 3]);
  });

  test('hold what is inside, not what is on the edge', () => {
    expect([v(0.5, 0.5), v(1, 0.5), v(2, 2)].map(point => Vertices.isContains(square, point))).toEqual([
      true,
      false,
      false,
    ]);
    const circle = { position: v(0, 0), radius: 5 };
    // (3, 4) is exactly 5 away, so it lies on the rim and counts as outside.
    expect([v(3, 3), v(3, 4)].map(point => Arcs.isContains(circle, point))).toEqual([true, false]);
  });

  test('lose corners on a straight line, the first one as well', () => {
    expect(flat(Vertices.filterCollinearVertex(shape([0, 0], [1, 0], [2, 0], [2, 2], [0, 2])))).toHaveLength(4);
    // The same outline, begun at the corner that has to go, so the result starts at (2, 0).
    expect(flat(Vertices.filterCollinearVertex(shape([1, 0], [2, 0], [2, 2], [0, 2], [0, 0])))[0]).toEqual([2, 0]);
  });

  test('a corner piece falls into two parts with a common edge', () => {
    expect(Vertices.isConcave(corner)).toBe(true);
    expect(Vertices.isConcave(square)).toBe(false);
    expect(flat(Vertices.findCaves(corner))).toEqual([[1, 1]]);
    // The cut runs from (1, 1) to (0, 0), so both parts hold these two corners, and each has half
    // of the area, 1.5.
    expect(Vertices.split([...corner]).map(flat)).toEqual([
      [
        [0, 0],
        [2, 0],
        [2, 1],
        [1, 1],
      ],
      [
        [1, 1],
        [1, 2],
        [0, 2],
        [0, 0],
      ],
    ]);
  });

  test('any outline is cut into convex pieces that cover it exactly', () => {
    seed(7);
    for (let round = 0; round < 200; round++) {
      // A star with points of any length never crosses itself.
      const star = Array.from({ length: 9 }, (_, i) => v(20 + random() * 80, 0).rot((i * Math.PI) / 4.5, v(0, 0)));
      // `BodiesFactory.Polygon` also calls `beginOutside` before it asks whether an outline is
      // concave.
      const pieces = Vertices.split(Vertices.beginOutside([...star]));
      const areas = pieces.map(Vertices.getArea);
      expect(areas.reduce((sum, area) => sum + area)).toBeCloseTo(Vertices.getArea(star));
      // The sum alone is not enough: a piece turned the wrong way has a negative area and could
      // make up for an overlap.
      expect(Math.min(...areas)).toBeGreaterThan(0);
      expect(pieces.some(piece => Vertices.isConcave(Vertices.beginOutside(piece)))).toBe(false);
    }
  });
});
