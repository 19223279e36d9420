// Part of a physics engine that is meant to be whole, whatever the game calls of it.

import type { Circle } from '../body/circle.ts';
import { Polygon } from '../body/polygon.ts';
import type { Axis } from '../common/vertices.ts';
import { _tempVector2, type Vector } from '../math/vector.ts';

/** The same list for every answer. */
const found: Axis[] = [];

/** The sides on which two shapes most likely touch: the two at the corner of each that looks at the other. */
export function axesFilter(polygon: Polygon, other: Polygon | Circle): Axis[] {
  const way = other.position.sub(polygon.position, _tempVector2);
  const corner = supportVertex(polygon, other.position, way);
  if (!(other instanceof Polygon)) {
    find(0, polygon, corner, undefined, other);
    found.length = 2;
    return found;
  }
  const opposite = supportVertex(other, polygon.position, way.inv(way));
  find(0, polygon, corner, opposite, other.vertexList);
  find(2, other, opposite, corner, polygon.vertexList);
  return found;
}

/** Of the corners that are not turned away, the nearest. */
function supportVertex({ vertexList, axes }: Polygon, place: Vector, way: Vector): number {
  let support = 0;
  let least = Number.POSITIVE_INFINITY;
  for (let i = 0; i < vertexList.length; i++) {
    const before = axes[i === 0 ? axes.length - 1 : i - 1]!;
    if (before.value.dot(way) < 0 && axes[i]!.value.dot(way) < 0) continue;
    const x = vertexList[i]!.x - place.x;
    const y = vertexList[i]!.y - place.y;
    const distance = x * x + y * y;
    if (distance >= least) continue;
    support = i;
    least = distance;
  }
  return support;
}

function find(place: number, { axes }: Polygon, corner: number, opposite: number | undefined, other: Axis['opposite']) {
  const before = corner === 0 ? axes.length - 1 : corner - 1;
  for (let i = 0; i < 2; i++) {
    const axis = axes[i === 0 ? before : corner]!;
    axis.supportVertexIndex = corner;
    axis.oppositeVertexIndex = opposite;
    axis.opposite = other;
    found[place + i] = axis;
  }
}
