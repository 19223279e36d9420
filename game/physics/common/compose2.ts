// Part of a physics engine that is meant to be whole, whatever the game calls of it.
// Sums over the parts of a composite.

import { Vector } from '../math/vector.ts';

interface Part {
  readonly position: Vector;
  readonly mass: number;
  readonly area: number;
  readonly inertia: number;
}

export const Compose2 = {
  getMass: (parts: readonly Part[]): number => parts.reduce((sum, { mass }) => sum + mass, 0),
  getArea: (parts: readonly Part[]): number => parts.reduce((sum, { area }) => sum + area, 0),
  /** Each part counts as it turns by itself. */
  getInertia: (parts: readonly Part[]): number => parts.reduce((sum, { inertia }) => sum + inertia, 0),

  getCentroid(parts: readonly Part[], totalMass: number): Vector {
    const centre = new Vector();
    for (const { position, mass } of parts) {
      const share = totalMass ? mass / totalMass : 1 / parts.length;
      centre.set(centre.x + position.x * share, centre.y + position.y * share);
    }
    return centre;
  },
};
