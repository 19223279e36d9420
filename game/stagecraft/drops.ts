// What is meant when a thing is let go: the places that could take it are gathered, and then the rules below go over them, one
// after the other. Each leaves those that are still meant, so a new odd case is a row in `drops.test.ts` and perhaps a rule here. What
// takes a finger before that is told in `taps.ts`.
//
// `Boxes` asks for the places on which the thing lies (`#meantDrop`). If none of them is meant, it asks for the only place on the
// person at whom the finger points, and after that for things there that could as well have been carried to this one (`#useOther`).
// Only what counts `atOnce`, before the finger is lifted, asks nobody.

import { distance, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { TAP_REACH } from './gestures.ts';
import { isPerson, personAt, type Seen, seenAt } from './seenAt.ts';
import { isAt } from './shapes.ts';
import { shareUnder } from './sights.ts';

/** A place that could take the thing. */
export interface DropPlace {
  readonly node: Node;
  /** It can take the thing now. At others something else comes first. */
  readonly isOpen: boolean;
  readonly harms: boolean;
  /** The level says how near the thing has to come (`within`), wherever the finger is. */
  readonly isExact: boolean;
  readonly isPointedAt: boolean;
  /** No neighbour can be meant instead: the two rules `of…` leave it. */
  readonly isSure: boolean;
  /** The step that is done there, and those that come first. */
  readonly step: number | undefined;
  readonly waitsFor: readonly number[];
}

/** A thing that was let go. */
export interface Drop {
  readonly thing: Node;
  readonly finger: Point;
  readonly scene: Node;
  /** All else that takes touches, gets things, or has got one. */
  readonly receivers: readonly Node[];
}

export const apart = (one: Node, other: Node) => distance(one.worldMiddle, other.worldMiddle);
const isBeside = ({ node, isPointedAt }: DropPlace, { thing }: Drop) => !isPointedAt && !isAt(thing.worldMiddle, node);

/** Whether the finger is on this other place, which is no larger one around the first. */
const isAnother = (other: Node, place: DropPlace, { finger }: Drop) =>
  other !== place.node && isAt(finger, other) && !isAt(place.node.worldMiddle, other);

/** A place lies below another one that covers so much of it. */
const COVERED = 0.3;
const isCoveredBy = (one: DropPlace, other: DropPlace) =>
  shareUnder(one.node.worldBox(), other.node.worldBox()) > COVERED;

/** The finger is on somebody's box, but nothing of him is drawn there. */
const isBesideHim = ({ node }: DropPlace, { scene, finger, thing }: Drop) =>
  node.get(Skeleton) !== undefined &&
  !seenAt(scene, finger, thing).some(seen => !seen.isNear && seen.node.isWithin(node));

type Rule = <P extends DropPlace>(places: readonly P[], drop: Drop) => readonly P[];

export const RULES = {
  /** A trap counts where the finger is, never nearby, unless the level says how near. What is seen beside somebody isn't him. */
  harmsOnlyWhenPointedAt: (places, drop) =>
    places.filter(place => !place.harms || place.isExact || (place.isPointedAt && !isBesideHim(place, drop))),

  /** The finger points at somebody else: the thing is for him, though it touches this place, too. */
  ofSomebodyElse: (places, drop) => places.filter(place => place.isSure || !isForSomebodyElse(place, drop)),

  /** The finger is beside this place, and on another one. */
  ofAnotherThing: (places, drop) =>
    places.filter(
      place => place.isSure || !isBeside(place, drop) || !drop.receivers.some(one => isAnother(one, place, drop)),
    ),

  /** Where one has to wait, another place for the same thing takes it now: in the same spot, or below, if that comes first. */
  openBeforeWaiting: places =>
    places.filter(place => {
      const isFirst = (other: DropPlace) =>
        place.waitsFor.some(step => step === other.step) && isCoveredBy(other, place);
      const isThere = (other: DropPlace) => !place.isOpen && apart(other.node, place.node) < TAP_REACH;
      return !places.some(other => other !== place && other.isOpen && (isFirst(other) || isThere(other)));
    }),

  /** The place under the finger goes before those that the thing only touches. */
  pointedAtFirst: places => {
    const pointedAt = places.filter(place => place.isPointedAt);
    return pointedAt.length > 0 ? pointedAt : places;
  },

  nearest: (places, { thing }) =>
    places.toSorted((one, other) => apart(thing, one.node) - apart(thing, other.node)).slice(0, 1),
} satisfies Record<string, Rule>;

/** The place that is meant, if any of these is. */
export function meantPlace<P extends DropPlace>(places: readonly P[], drop: Drop): P | undefined {
  const rules: readonly Rule[] = Object.values(RULES);
  return rules.reduce((left, rule) => (left.length > 0 ? rule(left, drop) : left), places)[0];
}

/**
 * Somebody else is where the finger points, and gets things, too, or the place isn't even there. He may stand within a large place,
 * as one of a crowd or before a window: then it is still meant, unless the finger is on a place of his own.
 */
function isForSomebodyElse(place: DropPlace, drop: Drop): boolean {
  const { finger, thing, scene, receivers } = drop;
  const isPlace = ({ node }: Seen) => node.isWithin(place.node);
  const isThere = (one: Seen) => isPerson(one) && !(one.isNear && place.isPointedAt); // beside him the place goes first
  const first = seenAt(scene, finger, thing).find(one => isPlace(one) || isThere(one));
  if (!first || isPlace(first)) return false;
  const who = first.node;
  const isHis = (node: Node) => node === who || personAt(scene, node.worldMiddle, thing) === who;
  if (isHis(place.node)) return false;
  const his = receivers.filter(one => isHis(one) && !isAt(place.node.worldMiddle, one));
  const isForAll = isAt(who.worldMiddle, place.node) && !his.some(one => isAt(finger, one));
  return !isForAll && (his.length > 0 || isBeside(place, drop));
}
