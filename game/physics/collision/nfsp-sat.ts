// Part of a physics engine that is meant to be whole, whatever the game calls of it.

import type { Circle } from '../body/circle.ts';
import { Polygon } from '../body/polygon.ts';
import { Arcs } from '../common/arcs.ts';
import { Util } from '../common/util.ts';
import type { Axis } from '../common/vertices.ts';
import { contactAt, shorten } from '../constraint/contact.ts';
import { _tempVector3, type Vector } from '../math/vector.ts';
import { axesFilter } from './axesFilter.ts';
import { Collision } from './manifold.ts';
import { deepest, REACH, vClip, vClipCircle } from './vClip.ts';

/** How far a shape lies behind a side of a polygon. */
function depthOf({ edge, value, opposite }: Axis): number {
  const side = edge.start.dot(value);
  if (!opposite) return 0;
  if ('radius' in opposite) return side - opposite.position.dot(value) + opposite.radius;
  return side - opposite[deepest(opposite, value)]!.dot(value);
}

/**
 * The separating-axis test: looks for a line between two convex shapes. When there is none, they touch on the side where it
 * would take the shortest way to part them.
 */
export class NFSP_SAT {
  /** Sides that are equal but for so much would take turns, and what rests on them would tremble. */
  steadiness = 0.05;
  readonly #spare: Collision[] = [];

  constructor(options: object) {
    Util.merge(this, options);
  }

  #test(partA: Polygon | Circle, partB: Polygon | Circle): Collision {
    return (this.#spare.pop() ?? new Collision(this.#spare)).between(partA, partB);
  }

  circleCollideCircle(circleA: Circle, circleB: Circle, _prev?: Collision): Collision {
    const collision = this.#test(circleA, circleB);
    const { normal, contacts } = collision;
    const distance = Arcs.distance(circleA, circleB);
    const depth = circleA.radius + circleB.radius - distance;
    if (!(depth > -REACH)) return collision;
    // In the same place any way out is right.
    if (distance === 0) normal.set(0, 1);
    else circleA.position.sub(circleB.position, normal).nol();
    contactAt(contacts, 0).begin(circleB.position.loc(normal, circleB.radius - depth / 2, _tempVector3)).depth = depth;
    shorten(contacts, 1);
    return this.#touch(collision);
  }

  polygonCollideBody(polygon: Polygon, other: Polygon | Circle, prev?: Collision): Collision {
    const collision = this.#test(polygon, other);
    const isFlat = polygon.axes.length === 0 || (other instanceof Polygon && other.axes.length === 0);
    const side = isFlat ? undefined : this.#sideBetween(polygon, other, prev?.axis);
    if (!side) return collision;
    collision.axis = side;
    collision.isReuse = side === prev?.axis;
    const { normal } = collision;
    if (other instanceof Polygon) {
      if (side.origin === polygon.vertexList) side.value.inv(normal);
      else normal.set(side.value.x, side.value.y);
      collision.oppositeClosestIndex = deepest(side.opposite as readonly Vector[], side.value);
      vClip(collision);
      return this.#touch(collision);
    }
    side.value.inv(normal);
    let depth = depthOf(side);
    if (depth < other.radius) {
      // The centre is outside: it may be a corner that is nearest.
      const { value } = Arcs.getAxes(other, polygon);
      const corner = polygon.vertexList[deepest(polygon.vertexList, value)]!;
      const byCorner = other.position.dot(value) + other.radius - corner.dot(value);
      if (!(byCorner > -REACH)) return collision;
      if (byCorner < depth) {
        normal.set(value.x, value.y);
        depth = byCorner;
      }
    }
    vClipCircle(polygon, other, normal, depth, collision.contacts);
    return this.#touch(collision);
  }

  /** The side on which the shapes overlap least, or none when a line fits between them. */
  #sideBetween(polygon: Polygon, other: Polygon | Circle, before: object | undefined): Axis | undefined {
    this.#best = undefined;
    this.#least = Number.POSITIVE_INFINITY;
    this.#before = before;
    // Most shapes that are near each other don't touch, and one of the likely sides tells.
    for (const axis of axesFilter(polygon, other)) if (!(depthOf(axis) > -REACH)) return undefined;
    if (!(other instanceof Polygon)) return this.#tries(polygon, other, other) ? this.#best : undefined;
    const isFirst = polygon.id < other.id;
    const [first, second] = isFirst ? [polygon, other] : [other, polygon];
    return this.#tries(first, second, second.vertexList) && this.#tries(second, first, first.vertexList)
      ? this.#best
      : undefined;
  }
  #best: Axis | undefined;
  #least = 0;
  #before: object | undefined;

  /** Compares the sides of a polygon that look at the other shape with the best one so far. */
  #tries({ axes, position }: Polygon, other: Polygon | Circle, opposite: Axis['opposite']): boolean {
    const x = other.position.x - position.x;
    const y = other.position.y - position.y;
    for (const axis of axes) {
      if (axis.value.x * x + axis.value.y * y < 0) continue;
      axis.opposite = opposite;
      const depth = depthOf(axis);
      if (!(depth > -REACH)) return false;
      const cost = axis === this.#before ? depth - 2 * this.steadiness : depth;
      if (cost >= this.#least - this.steadiness) continue;
      this.#best = axis;
      this.#least = cost;
    }
    return true;
  }

  #touch(collision: Collision): Collision {
    collision.collide = true;
    collision.normal.nor(collision.tangent);
    return collision;
  }
}
