// Where exactly two shapes touch, once it is known on which side.

import type { Circle } from '../body/circle.ts';
import type { Polygon } from '../body/polygon.ts';
import type { Axis } from '../common/vertices.ts';
import { type Contact, contactAt, shorten } from '../constraint/contact.ts';
import { _tempVector3, _tempVector4, type Vector } from '../math/vector.ts';
import type { Collision } from './manifold.ts';

/**
 * Who is as near as this touches. What rests never stays exactly where it is: without this it would fall by a hair, hit and
 * hop, and a stack would come down.
 */
export const REACH = 0.2;

/** The number of the corner that lies deepest against a direction. */
export function deepest(list: readonly Vector[], { x, y }: Vector): number {
  let corner = 0;
  let least = Number.POSITIVE_INFINITY;
  for (let i = 0; i < list.length; i++) {
    const place = list[i].x * x + list[i].y * y;
    if (place >= least) continue;
    least = place;
    corner = i;
  }
  return corner;
}

/** The number of the corner at which the edge begins that lies flattest against a direction. */
function incidentEdge(list: readonly Vector[], way: Vector, corner = deepest(list, way)): number {
  const before = corner === 0 ? list.length - 1 : corner - 1;
  const edge = list[corner].sub(list[before], _tempVector4);
  edge.nol();
  const slant = Math.abs(edge.dot(way));
  list[corner === list.length - 1 ? 0 : corner + 1].sub(list[corner], edge).nol();
  return slant < Math.abs(edge.dot(way)) ? before : corner;
}

/** Corners that lie over each other do so in the next step, too, though rounding says otherwise. */
const HAIR = 0.05;

/** Two polygons touch at the ends of an edge of the one, as far as it lies over the edge of the other. */
export function vClip({ axis, contacts, oppositeClosestIndex }: Collision): Contact[] {
  const { value, edge, opposite } = axis as Axis;
  const list = opposite as readonly Vector[];
  const deep = oppositeClosestIndex ?? deepest(list, value);
  const first = incidentEdge(list, value, deep);
  const second = first === list.length - 1 ? 0 : first + 1;
  const along = edge.end.sub(edge.start, _tempVector3).nol();
  const length = (edge.end.x - edge.start.x) * along.x + (edge.end.y - edge.start.y) * along.y;

  let count = 0;
  for (let i = 0; i < 2; i++) {
    const own = i === 0 ? first : second;
    const from = list[own];
    const x = from.x - edge.start.x;
    const y = from.y - edge.start.y;
    const place = x * along.x + y * along.y;
    let gap = x * value.x + y * value.y;
    let corner = own;
    let at = from;
    if (place >= length - HAIR || place <= HAIR) {
      // The edge goes on beyond the corner: what counts is how deep it lies there.
      const isEnd = place >= length - HAIR;
      const to = list[i === 0 ? second : first];
      const way = (to.x - from.x) * along.x + (to.y - from.y) * along.y;
      const share = way === 0 ? 0 : ((isEnd ? length : 0) - place) / way;
      gap += ((to.x - from.x) * value.x + (to.y - from.y) * value.y) * Math.min(1, Math.max(0, share));
      corner = edge.index[isEnd ? 1 : 0];
      at = isEnd ? edge.end : edge.start;
    }
    if (gap > REACH) continue;
    contactAt(contacts, count++).begin(at, corner, own).depth = -gap;
  }
  if (count === 0) {
    contactAt(contacts, count++).begin(list[deep], deep, deep).depth = edge.start
      .sub(list[deep], _tempVector4)
      .dot(value);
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
    const corner = vertexList[(first + i) % vertexList.length];
    if (!circle.isContains(corner.x, corner.y)) continue;
    contactAt(contacts, count++).begin(corner).depth = depth;
  }
  return shorten(contacts, count);
}
