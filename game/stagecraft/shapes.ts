// Whether things lie on each other, and what a finger points at.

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
import { isInWindow, Mask } from '../../engine/mask.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { Sprite } from '../../engine/sprite.ts';
import { hasHead, headOf, shareUnder, wholeHeadOf } from './sights.ts';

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
    return (one.get(Skeleton)?.covers(one.toLocal(at)) ?? one.holds(at)) && isInWindow(one, at);
  });

/** The person who is seen there in front of a place, and is no part of it. */
function somebodyBefore(place: Node, at: Point, scene: Node, inHand?: Node): Skeleton | undefined {
  const him = pictureAt(at, scene, inHand);
  const figure = him?.get(Skeleton);
  return figure && hasHead(figure) && !him!.isWithin(place) && !place.isWithin(him!) ? figure : undefined;
}
/** Whether somebody stands in front of a place at this point. What lies on him is his. */
export function isBehindSomebody(place: Node, at: Point, scene: Node, inHand?: Node): boolean {
  const figure = somebodyBefore(place, at, scene, inHand);
  if (!figure) return false;
  const middle = place.worldMiddle;
  const head = wholeHeadOf(figure);
  return !figure.covers(figure.node.toLocal(middle)) && !(head && boxHolds(head, middle)); // a flower may lie between two buns
}
/** A collar is no larger than so many heads. */
const COLLAR = 2;
/** Whether somebody's head is seen in front of a thing at this point. It may be his collar, but no curtain is. */
export function isBehindHead(thing: Node, at: Point, scene: Node): boolean {
  const figure = somebodyBefore(thing, at, scene);
  const head = figure && headOf(figure);
  const all = head && [head, wholeHeadOf(figure) ?? head].find(box => boxHolds(box, at)); // a plait hangs beside the face
  if (!all) return false;
  const { width, height } = thing.worldBox();
  const isLarge = width > COLLAR * head.width && height > COLLAR * head.height;
  return isLarge || !boxHolds(all, thing.worldMiddle);
}

/** The person who is seen at a point, behind the thing in the hand. */
export const personAt = (at: Point, scene: Node, inHand: Node): Node | undefined =>
  scene.all().findLast(one => {
    const figure = one.live ? one.get(Skeleton) : undefined;
    return figure && hasHead(figure) && !one.isWithin(inHand) && figure.covers(one.toLocal(at)) && isInWindow(one, at);
  });

/**
 * The place that is meant when a thing is dropped anywhere on a person: the only one of these that is on him. So a hat goes to the
 * head, wherever the finger lets go.
 */
export function placeOnPerson(finger: Point, places: readonly Node[], scene: Node): Node | undefined {
  const his = new Set(places.filter(place => place.live && isOnPerson(finger, place, scene)));
  return his.size === 1 ? [...his][0] : undefined;
}

/** A place stands for a picture if it covers so much of it. */
const STANDS_FOR = 0.45;
/** Skin is no thing of its own. */
const SKIN = 'body';

/** What is drawn at a point: a picture, or a part of a figure. */
interface Drawn {
  readonly node: Node;
  readonly part?: string;
  readonly isOnHead?: boolean;
  /** Where all of it is seen. */
  readonly box: Box;
}
function drawnAt(at: Point, scene: Node): Drawn | undefined {
  const node = pictureAt(at, scene);
  const figure = node?.get(Skeleton);
  if (!node || !figure) return node && { node, box: node.worldBox() };
  const { name, bone } = figure.slotAt(node.toLocal(at))!;
  const alike = figure.pose()!.slots.filter(one => one.name === name && one.shape && figure.alphaOf(one) > 0);
  return { node, part: name, isOnHead: bone.isHead, box: alike.map(one => figure.worldBoxOf(one)).reduce(union) };
}

/**
 * The place that is meant by a finger beside it: the only one of these that stands for the picture there, or for the head. Scenes
 * mark a jacket with a box, and players touch its sleeve.
 */
export function placeOnPicture(at: Point, places: readonly Node[], scene: Node): Node | undefined {
  const touched = drawnAt(at, scene);
  if (!touched || touched.part === SKIN) return undefined;
  const { node, part, isOnHead } = touched;
  const there = places.flatMap(place => {
    const drawn = isSeen(place) ? undefined : drawnAt(place.worldMiddle, scene);
    return drawn?.node === node ? [{ place, drawn }] : [];
  });
  const same = there.filter(({ drawn }) => drawn.part === part);
  const isForPart = same.length > 0;
  const [meant, other] = isForPart || !isOnHead ? same : there.filter(({ drawn }) => drawn.isOnHead);
  if (!meant || other) return undefined;
  const whole = isForPart ? touched.box : wholeHeadOf(node.get(Skeleton)!);
  return whole && shareUnder(whole, meant.place.worldBox()) > STANDS_FOR ? meant.place : undefined;
}
