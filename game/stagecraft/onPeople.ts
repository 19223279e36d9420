// Places on people, behind them and on pictures: what a finger means that isn't quite on a place.

import { type Box, boxHolds, type Point, union } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { besideThumb } from '../../engine/touch.ts';
import type { Drop } from './drops.ts';
import { drawnAt, isGround, isPerson, type Seen, seenAt } from './seenAt.ts';
import { isSeen } from './shapes.ts';
import { headOf, shareUnder, wholeHeadOf } from './sights.ts';

const isFigure = ({ node }: Seen) => node.get(Skeleton) !== undefined;
/** The person on whom a place is: nothing is seen there before him. */
function wearerOf(place: Node, scene: Node, inHand?: Node): Node | undefined {
  const [first] = seenAt(scene, place.worldMiddle, inHand);
  return first && isFigure(first) ? first.node : undefined;
}
/** Whether a finger points at the person on whom a place is. */
export function isOnPerson(finger: Point, place: Node, scene: Node): boolean {
  const wearer = wearerOf(place, scene);
  return wearer !== undefined && seenAt(scene, finger).find(isFigure)?.node === wearer;
}

/** So far beside somebody a thumb still means him. */
const BESIDE = 30;

/**
 * The place that is meant when a thing is dropped anywhere on a person, or on the bare ground close beside him: the only one of these
 * that is on him. So a hat goes to the head, wherever the finger lets go.
 */
export function placeOnPerson(places: readonly Node[], { finger, scene, thing }: Drop): Node | undefined {
  const there = seenAt(scene, finger, thing);
  const isOnGround = there.every(({ node, isNear }) => isNear || isGround(node));
  const around = isOnGround ? besideThumb(finger, BESIDE).map(at => seenAt(scene, at, thing)) : [];
  const people = [there, ...around].map(seen => seen.find(isFigure)?.node);
  const isHis = (place: Node) => {
    const wearer = place.live ? wearerOf(place, scene, thing) : undefined;
    return wearer !== undefined && people.includes(wearer);
  };
  const his = new Set(places.filter(isHis));
  return his.size === 1 ? [...his][0] : undefined;
}

/** The person who is seen there before a place, and is no part of it. */
function somebodyBefore(place: Node, at: Point, scene: Node, inHand?: Node): Skeleton | undefined {
  const first = drawnAt(scene, at, inHand);
  const isBefore = first && isPerson(first) && !first.node.isWithin(place) && !place.isWithin(first.node);
  return isBefore ? first.node.get(Skeleton) : undefined;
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

/** A place stands for a picture if it covers so much of it. */
const STANDS_FOR = 0.45;
/** Skin is no thing of its own. */
const SKIN = 'body';

/** Where all of a picture is seen, or all of this part of a figure. */
function boxOf({ node, slot }: Seen): Box {
  const figure = node.get(Skeleton);
  if (!slot || !figure) return node.worldBox();
  const alike = figure.pose()!.slots.filter(one => one.name === slot.name && one.shape && figure.alphaOf(one) > 0);
  return alike.map(one => figure.worldBoxOf(one)).reduce(union);
}

/**
 * The place that is meant by a finger beside it: the only one of these that stands for the picture there, or for the head. Scenes
 * mark a jacket with a box, and players touch its sleeve.
 */
export function placeOnPicture(at: Point, places: readonly Node[], scene: Node): Node | undefined {
  const touched = drawnAt(scene, at);
  if (!touched || touched.slot?.name === SKIN) return undefined;
  const { node, slot } = touched;
  const there = places.flatMap(place => {
    const drawn = isSeen(place) ? undefined : drawnAt(scene, place.worldMiddle);
    return drawn?.node === node ? [{ place, slot: drawn.slot }] : [];
  });
  const same = there.filter(one => one.slot?.name === slot?.name);
  const isForPart = same.length > 0;
  const [meant, other] = isForPart || !slot?.bone.isHead ? same : there.filter(one => one.slot?.bone.isHead);
  if (!meant || other) return undefined;
  const whole = isForPart ? boxOf(touched) : wholeHeadOf(node.get(Skeleton)!);
  return whole && shareUnder(whole, meant.place.worldBox()) > STANDS_FOR ? meant.place : undefined;
}
