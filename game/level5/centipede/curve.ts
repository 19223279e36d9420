// The way along which something long crawls: bent paths, one after the other, measured in steps.

import { distance, type Point } from '../../../engine/geometry.ts';

/** From a point to another, drawn to the side by a third one. */
export type Path = readonly [p1: Point, p2: Point, cp1: Point];

interface Sample {
  readonly position: Point;
  /** From the sample before. */
  readonly distance: number;
}

const STEP = 30;

export interface Spot {
  readonly position: Point;
  /** Degrees, counter-clockwise. */
  readonly angle: number;
}

export class Curve {
  readonly length: number;
  readonly #samples: readonly Sample[];

  constructor(paths: readonly Path[]) {
    const points = paths.flatMap(([p1, p2, cp1], i) => {
      const count = Math.max(1, Math.floor(distance(p1, p2) / STEP));
      const bent = (axis: 'x' | 'y', t: number) =>
        (1 - t) ** 2 * p1[axis] + 2 * t * (1 - t) * cp1[axis] + t ** 2 * p2[axis];
      const all = Array.from({ length: count + 1 }, (_, h) => ({ x: bent('x', h / count), y: bent('y', h / count) }));
      return i === 0 ? all : all.slice(1);
    });
    this.#samples = points.map((position, i) => ({ position, distance: i ? distance(points[i - 1]!, position) : 0 }));
    this.length = this.#samples.reduce((sum, sample) => sum + sample.distance, 0);
  }

  /** Before its beginning everything is at its first point, and after its end at the last one. */
  at(way: number): Spot {
    let left = Math.max(0, way);
    let before = this.#samples[0]!;
    for (const sample of this.#samples.slice(1)) {
      const share = left / sample.distance;
      if (share <= 1 || sample === this.#samples.at(-1)) {
        const [from, to] = [before.position, sample.position];
        const part = Math.min(1, share);
        return {
          position: { x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part },
          angle: (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI,
        };
      }
      left -= sample.distance;
      before = sample;
    }
    return { position: before.position, angle: 0 };
  }
}
