// Whether things lie on each other, and what a finger points at.

import { PolygonCollider } from '../../engine/collider.ts';
import { boxesMeet, boxHolds, type Point, polygonHolds, polygonsMeet } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { Sprite } from '../../engine/sprite.ts';
import { hasHead, wholeHeadOf } from './sights.ts';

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

/** Whether a point on the screen lies in a thing's shape, or in its box if it has none. */
export function isAt(point: Point, thing: Node): boolean {
  const shapes = thing.getAll(PolygonCollider);
  if (shapes.length === 0) return boxHolds(thing.worldBox(), point);
  return shapes.some(shape => polygonHolds(shape.worldPoints(), point));
}

/** Whether a finger points at the person on whom a place is: nothing is drawn there in front of him. */
export function isOnPerson(finger: Point, place: Node, scene: Node): boolean {
  const middle = place.worldMiddle;
  const there = [...scene.all()].filter(one => one.live && (one === place || one.holds(middle)));
  const him = there.findLastIndex(one => one.get(Skeleton) && one.holds(finger) && one.holds(middle));
  const before = there.slice(him + 1, there.indexOf(place) + 1);
  return him >= 0 && !before.some(one => one.get(Sprite)?.frame);
}

/** The topmost thing or person at a point, behind the thing in the hand. */
export const pictureAt = (at: Point, scene: Node, inHand?: Node): Node | undefined =>
  scene.all().findLast(one => {
    if (!one.live || one.opacity === 0 || (inHand && one.isWithin(inHand)) || !isPicture(one)) return false;
    return one.get(Skeleton)?.covers(one.toLocal(at)) ?? one.holds(at);
  });

/** Whether somebody stands in front of a place at this point. What lies on him is his. */
export function isBehindSomebody(place: Node, at: Point, scene: Node, inHand?: Node): boolean {
  const him = pictureAt(at, scene, inHand);
  const figure = him?.get(Skeleton);
  if (!him || !figure || !hasHead(figure) || him.isWithin(place) || place.isWithin(him)) return false;
  const middle = place.worldMiddle;
  const head = wholeHeadOf(figure);
  return !figure.covers(him.toLocal(middle)) && !(head && boxHolds(head, middle)); // a flower may lie between two buns
}

/** The person who is seen at a point, behind the thing in the hand. */
export const personAt = (at: Point, scene: Node, inHand: Node): Node | undefined =>
  scene.all().findLast(one => {
    const figure = one.live ? one.get(Skeleton) : undefined;
    return figure && hasHead(figure) && !one.isWithin(inHand) && figure.covers(one.toLocal(at));
  });

/**
 * The place that is meant when a thing is dropped anywhere on a person: the only one of these that is on him. So a hat goes to the
 * head, wherever the finger lets go.
 */
export function placeOnPerson(finger: Point, places: readonly Node[], scene: Node): Node | undefined {
  const his = new Set(places.filter(place => place.live && isOnPerson(finger, place, scene)));
  return his.size === 1 ? [...his][0] : undefined;
}
