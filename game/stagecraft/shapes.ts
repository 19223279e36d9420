// Whether things lie on each other, and whether a point lies on them.

import { PolygonCollider } from '../../engine/collider.ts';
import {
  type Box,
  boxesMeet,
  boxHolds,
  boxUnder,
  type Point,
  polygonHolds,
  polygonsMeet,
  union,
} from '../../engine/geometry.ts';
import { Mask } from '../../engine/mask.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { Sprite } from '../../engine/sprite.ts';

export const isPicture = (node: Node) => node.get(Skeleton) !== undefined || node.get(Sprite)?.frame !== undefined;

/** Whether a thing has a picture that is seen. Others are only places on what the scene draws. */
export const isSeen = (thing: Node): boolean => [...thing.all()].some(node => node.live && isPicture(node));

/** Whether a thing lies on a place: on its shape if it has one, otherwise on its box with all that belongs to it. */
export function isOn(thing: Node, place: Node): boolean {
  const shapes = place.getAll(PolygonCollider);
  const isOnFigure = () => place.get(Skeleton)?.covers(place.toLocal(thing.worldMiddle)) === true; // hair stands out of the box
  if (shapes.length === 0) return boxesMeet(thing.worldBox(), place.worldBox()) || isOnFigure();
  const corners = thing.worldCorners();
  return shapes.some(shape => polygonsMeet(corners, shape.worldPoints()));
}

/** The box around all that is seen of a thing, without what a mask in it cuts off. */
function seenBox(thing: Node): Box {
  const own = boxUnder(thing.worldMatrix, thing.box);
  const mask = thing.get(Mask);
  const parts = mask && !mask.inverted ? [] : thing.children.filter(child => child.active && child.valid);
  return parts.map(seenBox).reduce(union, own);
}

/** Whether a point on the screen lies in a thing's shape, or in its box if it has none. */
export function isAt(point: Point, thing: Node): boolean {
  const shapes = thing.getAll(PolygonCollider);
  if (shapes.length === 0) return boxHolds(seenBox(thing), point);
  return shapes.some(shape => polygonHolds(shape.worldPoints(), point));
}
