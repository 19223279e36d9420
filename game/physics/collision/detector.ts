// Part of a physics engine that is meant to be whole, whatever the game calls of it.

import type { Body } from '../body/body.ts';
import type { Circle } from '../body/circle.ts';
import { Polygon } from '../body/polygon.ts';
import type { Bound } from '../common/bound.ts';
import { Util } from '../common/util.ts';
import type { Collision } from './manifold.ts';
import type { ManifoldTable } from './manifoldTable.ts';
import { NFSP_SAT } from './nfsp-sat.ts';
import { REACH } from './vClip.ts';

/** Two bodies near enough to look at closely. */
interface Pair {
  bodyA: Body;
  bodyB: Body;
}

interface World {
  readonly width: number;
  readonly height: number;
  readonly bodies: Body[];
  readonly manifoldTable: ManifoldTable;
}

/** A body without a place stands behind all others. */
const leftOf = ({ bound }: Body) => (Number.isNaN(bound.min.x) ? Number.POSITIVE_INFINITY : bound.min.x);

const isNear = ({ min, max }: Bound, other: Bound) =>
  min.x <= other.max.x + REACH &&
  max.x >= other.min.x - REACH &&
  min.y <= other.max.y + REACH &&
  max.y >= other.min.y - REACH;

/** Finds out who touches whom: roughly at first, by bounding boxes, then part by part. */
export class Detector {
  readonly engine: World;
  readonly NFSP_SAT: NFSP_SAT;
  // They serve again in every step.
  readonly #pairs: Pair[] = [];
  readonly #near: Pair[] = [];
  readonly #found: Collision[] = [];

  constructor(engine: World, options: object) {
    this.engine = engine;
    this.NFSP_SAT = new NFSP_SAT(options);
  }

  detect(bodies: Body[]): Collision[] {
    return this.narrowPhase(this.broadPhase(bodies));
  }

  broadPhase(bodies: Body[]): Pair[] {
    return this.sweepAndPrune(bodies);
  }

  /** From left to right, so that nobody has to look further than to the first body that begins where he ends. */
  sweepAndPrune(bodies: Body[]): Pair[] {
    Util.insertSort(bodies, (a, b) => leftOf(a) - leftOf(b));
    let count = 0;
    for (let i = 0; i < bodies.length; i++) {
      const bodyA = bodies[i]!;
      const { min, max } = bodyA.bound;
      for (let j = i + 1; j < bodies.length; j++) {
        const bodyB = bodies[j]!;
        const other = bodyB.bound;
        if (max.x + REACH < other.min.x) break;
        if (min.y > other.max.y + REACH || other.min.y > max.y + REACH || !this.canCollide(bodyA, bodyB)) continue;
        const pair = (this.#pairs[count] ??= { bodyA, bodyB });
        pair.bodyA = bodyA;
        pair.bodyB = bodyB;
        this.#near[count++] = pair;
      }
    }
    this.#near.length = count;
    return this.#near;
  }

  canCollide(a: Body, b: Body): boolean {
    if (a.mask !== 0 && a.mask === b.mask) return false;
    if ((a.static || a.kinetic) && (b.static || b.kinetic)) return false;
    if (a.sleeping && b.sleeping) return false;
    if (this.isBodyOutWindow(a.bound) || this.isBodyOutWindow(b.bound)) return false;
    return !a.isLost && !b.isLost;
  }
  isBodyOutWindow({ min, max }: Bound): boolean {
    return max.y < 0 || min.x > this.engine.width || min.y > this.engine.height || max.x < 0;
  }

  narrowPhase(pairs: readonly Pair[]): Collision[] {
    let count = 0;
    for (const { bodyA, bodyB } of pairs) {
      for (const a of bodyA.parts) {
        for (const b of bodyB.parts) if (isNear(a.bound, b.bound)) this.#found[count++] = this.#test(a, b);
      }
    }
    this.#found.length = count;
    return this.#found;
  }
  #test(a: Body, b: Body): Collision {
    const prev = this.getPrevCollision(a, b, this.engine.manifoldTable);
    if (a instanceof Polygon) return this.NFSP_SAT.polygonCollideBody(a, b as Polygon | Circle, prev);
    if (b instanceof Polygon) return this.NFSP_SAT.polygonCollideBody(b, a as Circle, prev);
    return this.NFSP_SAT.circleCollideCircle(a as Circle, b as Circle, prev);
  }

  getPrevCollision(a: Body, b: Body, table: ManifoldTable): Collision | undefined {
    if (!table.enableCache) return undefined;
    const manifold = table.find(a, b);
    return manifold?.isActive ? manifold.collision : undefined;
  }
}
