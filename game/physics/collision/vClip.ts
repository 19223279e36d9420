// Part of a physics engine that is meant to be whole, whatever the game calls of it.
// Where exactly two shapes touch, once it is known on which side.

import type { Circle } from '../body/circle.ts';
import type { Polygon } from '../body/polygon.ts';
import type { Axis } from '../common/vertices.ts';
import { type Contact, contactAt, shorten } from '../constraint/contact.ts';
import { _tempVector3, _tempVector4, type Vector } from '../math/vector.ts';
import type { Collision } from './manifold.ts';

/**
 * Bodies as near as this touch. A resting one never stays exactly where it is: without this it would fall by a hair, hit and
 * hop, and a stack would come down.
 */
export const REACH = 0.2;

/** Corners that lie over each other do so in the next step, too, though rounding says otherwise. */
const HAIR = 0.05;

/** The number of the corner that lies deepest against a direction. */
export function deepest(list: readonly Vector[], { x, y }: Vector): number {
  let corner = 0;
  let least = Number.POSITIVE_INFINITY;
  for (let i = 0; i < list.length; i++) {
    const place = list[i]!.x * x + list[i]!.y * y;
    if (place >= least) continue;
    least = place;
    corner = i;
  }
  return corner;
}

/** The number of the corner at which the edge begins that lies flattest against a direction. */
function incidentEdge(list: readonly Vector[], way: Vector, corner = deepest(list, way)): number {
  const before = corner === 0 ? list.length - 1 : corner - 1;
  const edge = list[corner]!.sub(list[before]!, _tempVector4);
  edge.nol();
  const slant = Math.abs(edge.dot(way));
  list[corner === list.length - 1 ? 0 : corner + 1]!.sub(list[corner]!, edge).nol();
  return slant < Math.abs(edge.dot(way)) ? before : corner;
}

/** Two polygons touch at the ends of an edge of the one, as far as it lies over the edge of the other. */
export function vClip({ axis, contacts, oppositeClosestIndex }: Collision): Contact[] {
  const { value, edge, opposite } = axis as Axis;
  const list = opposite as readonly Vector[];
  const first = incidentEdge(list, value, oppositeClosestIndex);
  const second = first === list.length - 1 ? 0 : first + 1;
  const along = edge.end.sub(edge.start, _tempVector3).nol();
  const [start, end] = [edge.start.dot(along) + HAIR, edge.end.dot(along) - HAIR];
  const beyond = list[first]!.dot(along) >= end ? first : list[second]!.dot(along) >= end ? second : undefined;
  const before = list[first]!.dot(along) <= start ? first : list[second]!.dot(along) <= start ? second : undefined;

  let count = 0;
  for (let i = 0; i < 2; i++) {
    const own = i === 0 ? first : second;
    const depth = edge.start.dot(value) - list[own]!.dot(value);
    if (depth < -REACH) continue;
    const contact = contactAt(contacts, count++);
    if (own === before) contact.begin(edge.start, edge.index[0], own);
    else if (own === beyond) contact.begin(edge.end, edge.index[1], own);
    else contact.begin(list[own]!, own, own);
    contact.depth = depth;
  }
  return shorten(contacts, count);
}

/** A circle touches at its rim, and at the corners that stick into it. The normal points from it to the polygon. */
export function vClipCircle(
  { vertexList }: Polygon,
  circle: Circle,
  normal: Vector,
  depth: number,
  contacts: Contact[] = [],
): Contact[] {
  const { position, radius } = circle;
  contactAt(contacts, 0).begin(position.loc(normal, radius - depth / 2, _tempVector3)).depth = depth;
  const first = incidentEdge(vertexList, normal);
  let count = 1;
  for (let i = 0; i < 2; i++) {
    const corner = vertexList[(first + i) % vertexList.length]!;
    if (!circle.isContains(corner.x, corner.y)) continue;
    contactAt(contacts, count++).begin(corner).depth = depth;
  }
  return shorten(contacts, count);
}
