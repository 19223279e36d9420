// Whether things lie on each other, and what a finger points at.

import { PolygonCollider } from '../../engine/collider.ts';
import { boxesMeet, boxHolds, type Point, polygonHolds, polygonsMeet } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { Sprite } from '../../engine/sprite.ts';

export const isPicture = (node: Node) => node.get(Skeleton) !== undefined || node.get(Sprite)?.frame !== undefined;

/** Something is drawn there. Otherwise it is only a place on what the scene draws. */
export const isSeen = (thing: Node): boolean => [...thing.all()].some(node => node.live && isPicture(node));

/** A thing dropped on a place: on its shape if it has one, otherwise on its box with all that belongs to it. */
export function isOn(thing: Node, place: Node): boolean {
  const shapes = place.getAll(PolygonCollider);
  if (shapes.length === 0) return boxesMeet(thing.worldBox(), place.worldBox());
  const corners = thing.worldCorners();
  return shapes.some(shape => polygonsMeet(corners, shape.worldPoints()));
}

/** A place on the screen that lies in a thing's shape, or in its box if it has none. */
export function isAt(point: Point, thing: Node): boolean {
  const shapes = thing.getAll(PolygonCollider);
  if (shapes.length === 0) return boxHolds(thing.worldBox(), point);
  return shapes.some(shape => polygonHolds(shape.worldPoints(), point));
}
