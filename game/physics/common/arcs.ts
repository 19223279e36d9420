// Part of a physics engine that is meant to be whole, whatever the game calls of it.
// Helpers for circles.

import { _tempVector4, Vector } from '../math/vector.ts';
import { Bound } from './bound.ts';
import { type Axis, type Range, type Round, Vertices } from './vertices.ts';

/** Shared: whoever wants to keep it copies it. */
const axis: Pick<Axis, 'value'> = { value: new Vector() };

export const Arcs = {
  distance: (a: Round, b: Round): number => b.position.sub(a.position, _tempVector4).len(),
  /** From the centre to the nearest corner of a polygon. */
  getAxes({ position }: Round, { vertexList }: { readonly vertexList: readonly Vector[] }): typeof axis {
    Vertices.getClosestVertex(position, vertexList).sub(position, axis.value).nol();
    return axis;
  },
  getBound: ({ x, y }: Vector, r: number): Bound => new Bound(new Vector(x - r, y - r), new Vector(x + r, y + r)),
  projection({ position, radius }: Round, along: Vector, out: Range = { min: 0, max: 0 }): Range {
    const middle = position.pro(along);
    [out.min, out.max] = [middle - radius, middle + radius];
    return out;
  },
  isContains: ({ position, radius }: Round, p: Vector): boolean =>
    p.sub(position, _tempVector4).len_s() < radius * radius,
};
