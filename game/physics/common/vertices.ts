// Part of a physics engine that is meant to be whole, whatever the game calls of it.
// Polygons as lists of corners. Inside is to the left of every edge.

import { Vector } from '../math/vector.ts';
import { Bound } from './bound.ts';

/** A span on a line. */
export interface Range<T = number> {
  min: T;
  max: T;
}

/** An edge of a polygon, and which way is out there. Collision tests write down what they have compared it with. */
export interface Axis {
  index: number;
  value: Vector;
  origin: readonly Vector[];
  /** The corners of the other polygon, or the other circle. */
  opposite: readonly Vector[] | Round | undefined;
  supportVertexIndex: number | undefined;
  oppositeVertexIndex: number | undefined;
  /** The polygon's own corners: they move with it. */
  edge: { index: [from: number, to: number]; start: Vector; end: Vector };
}

/** Anything with a centre and a radius. */
export interface Round {
  readonly position: Vector;
  readonly radius: number;
}

/** Positive when c lies to the left of the way from a to b. */
const turn = (a: Vector, b: Vector, c: Vector): number => (b.x - a.x) * (c.y - a.y) - (c.x - a.x) * (b.y - a.y);
/** The corner before the first one is the last one. */
const before = (list: readonly Vector[], i: number): Vector => list[i === 0 ? list.length - 1 : i - 1]!;
const after = (list: readonly Vector[], i: number): Vector => list[i === list.length - 1 ? 0 : i + 1]!;

/** No edge lies between two corners. */
const sees = (list: readonly Vector[], from: Vector, to: Vector): boolean =>
  list.every((a, i) => {
    const b = after(list, i);
    if (a === from || b === from || a === to || b === to) return true;
    return turn(from, to, a) * turn(from, to, b) > 0 || turn(a, b, from) * turn(a, b, to) > 0;
  });

export const Vertices = {
  /** Negative when the corners are listed the other way round. */
  getArea(list: readonly Vector[]): number {
    let area = 0;
    for (const [i, { x, y }] of list.entries()) {
      const last = before(list, i);
      area += (last.x - x) * (last.y + y);
    }
    return area / 2;
  },

  getCentroid(list: readonly Vector[]): Vector {
    const area = Vertices.getArea(list);
    if (area === 0) return Vertices.getCenter(list);
    const sum = new Vector();
    for (const [i, a] of list.entries()) {
      const b = after(list, i);
      const size = a.cro(b);
      sum.set(sum.x + (a.x + b.x) * size, sum.y + (a.y + b.y) * size);
    }
    return sum.scl(1 / (6 * area), sum);
  },

  /** The effort of turning it around any centre. */
  getInertia(list: readonly Vector[], mass: number, centre: Vector): number {
    let [sum, sizes] = [0, 0];
    for (const [i, corner] of list.entries()) {
      const [a, b] = [corner.sub(centre), after(list, i).sub(centre)];
      // Signed: what lies between the polygon and a centre outside of it doesn't count.
      const size = a.cro(b);
      sum += size * (a.dot(a) + a.dot(b) + b.dot(b));
      sizes += size;
    }
    return sizes === 0 ? 0 : ((mass / 6) * sum) / sizes;
  },
  getTriInertia(list: readonly Vector[], mass: number): number {
    const [a, b, c] = list as [Vector, Vector, Vector];
    return ((a.sub(b).len_s() + b.sub(c).len_s() + c.sub(a).len_s()) * mass) / 36;
  },

  getAxes(list: readonly Vector[]): Axis[] {
    return list.map((start, index) => {
      const end = after(list, index);
      return {
        index,
        value: end.sub(start).nor().nol(),
        origin: list,
        opposite: undefined,
        supportVertexIndex: undefined,
        oppositeVertexIndex: undefined,
        edge: { index: [index, (index + 1) % list.length], start, end },
      };
    });
  },
  /** One for each direction, whichever way it points. */
  uniqueAxes<T extends { readonly value: Vector }>(axes: readonly T[]): T[] {
    const slope = ({ x, y }: Vector) => (y === 0 ? Number.POSITIVE_INFINITY : x / y).toFixed(3);
    return [...new Map(axes.map(axis => [slope(axis.value), axis])).values()];
  },

  getRange(list: readonly Vector[]): Range<Vector> {
    const { min, max } = Vertices.getBound(list);
    return { min, max };
  },
  getBound(list: readonly Vector[]): Bound {
    const bound = new Bound();
    bound.update(list);
    return bound;
  },
  getCenter(list: readonly Vector[]): Vector {
    const { min, max } = Vertices.getRange(list);
    return new Vector((min.x + max.x) / 2, (min.y + max.y) / 2);
  },

  rotate(list: readonly Vector[], angle: number, centre: Vector): void {
    const cos = Math.cos(angle);
    const sin = Math.sin(angle);
    for (const corner of list) {
      const x = corner.x - centre.x;
      const y = corner.y - centre.y;
      corner.set(centre.x + x * cos - y * sin, centre.y + x * sin + y * cos);
    }
  },
  translate(list: readonly Vector[], dx: number, dy: number): void {
    for (const corner of list) corner.set(corner.x + dx, corner.y + dy);
  },
  transform2World: (origin: Vector, local: readonly Vector[]): Vector[] => local.map(point => point.add(origin)),
  transform2Local: (origin: Vector, world: readonly Vector[]): Vector[] => world.map(point => point.sub(origin)),

  /** Its shadow along an axis. */
  projection(list: readonly Vector[], axis: Vector, out: Range = { min: 0, max: 0 }): Range {
    [out.min, out.max] = [Number.POSITIVE_INFINITY, Number.NEGATIVE_INFINITY];
    for (const corner of list) {
      const place = corner.dot(axis);
      if (place < out.min) out.min = place;
      if (place > out.max) out.max = place;
    }
    return out;
  },
  getClosestVertex(p: Vector, list: readonly Vector[]): Vector {
    let closest = list[0]!;
    let least = Number.POSITIVE_INFINITY;
    for (const corner of list) {
      const x = corner.x - p.x;
      const y = corner.y - p.y;
      const distance = x * x + y * y;
      if (distance >= least) continue;
      closest = corner;
      least = distance;
    }
    return closest;
  },
  /** Points on an edge are outside. */
  isContains: (list: readonly Vector[], p: Vector): boolean =>
    list.length > 2 && list.every((corner, i) => turn(corner, after(list, i), p) > 0),

  /** Leaves out the first corner: see `beginOutside`. */
  isConcave(list: readonly Vector[]): boolean {
    const ways = list.slice(1).map((corner, i) => turn(list[i]!, corner, after(list, i + 1)) >= 0);
    return ways.some(way => way !== ways[0]);
  },
  /** Lets a list begin at a corner that sticks out. */
  beginOutside(list: Vector[]): Vector[] {
    const first = list.findIndex((corner, i) => turn(before(list, i), corner, after(list, i)) > 0);
    if (first > 0) list.push(...list.splice(0, first));
    return list;
  },
  findCaves: (list: readonly Vector[]): Vector[] =>
    list.filter((corner, i) => i > 0 && turn(list[i - 1]!, corner, after(list, i)) < 0),
  /** Takes out corners that lie on the line between their neighbours. */
  filterCollinearVertex(list: Vector[]): Vector[] {
    const kept = list.filter((corner, i) => turn(before(list, i), corner, after(list, i)) !== 0);
    list.splice(0, list.length, ...kept);
    return list;
  },

  /** Cuts a concave polygon into convex ones, each time from a cave to a corner that lies before it and can be seen. */
  split(list: Vector[]): Vector[][] {
    const n = list.length;
    const at = (i: number) => list[i % n]!;
    for (let l = 0; l < n; l++) {
      if (turn(at(l), at(l + 1), at(l + 2)) >= 0) continue;
      for (let h = l + 3; h < l + n; h++) {
        if (turn(at(l), at(l + 1), at(h)) <= 0 || !sees(list, at(l + 1), at(h))) continue;
        const chain = Array.from({ length: h - l }, (_, i) => at(l + 1 + i));
        const cutOff = new Set(chain.slice(1, -1));
        const rest = list.filter(corner => !cutOff.has(corner));
        return [rest, chain].flatMap(piece => {
          Vertices.beginOutside(Vertices.filterCollinearVertex(piece));
          return piece.length > 3 && Vertices.isConcave(piece) ? Vertices.split(piece) : [piece];
        });
      }
    }
    return [list];
  },
};
