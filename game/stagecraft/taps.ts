// Who takes a touch. It comes past all that stands here, from the top to the bottom, and the first rule that answers has decided. A new
// odd case is a row in `taps.test.ts`, and perhaps a rule here. Where a thing is meant that was let go stands in `drops.ts`.
//
// 1. The engine has decided first, as on all screens (`takersAt` in `engine/touch.ts`): the topmost thing that hears fingers takes the
//    touch. What is seen beside somebody comes before the empty edge of his box, and a thumb just beside a thing has meant it, unless
//    it is on another one. Lists and large pictures hear what lies in them as well: a finger that goes on moves them.
// 2. `COMES`: the finger has come down (`Attention`).
// 3. `HEARD`: may the level hear it now? A touch that waits is asked again in every frame (`EarlyTouches`).
// 4. `ON_THING`: the level hears it, and the thing can be used (`Boxes`). A card hands out what lies on it.
// 5. Of the thing's uses the first one happens that the gesture fits (`uses.ts`). If there is none, `Attention` answers: a thing that
//    wants another gesture shows it, and anything else refuses.

import { clock } from '../../engine/clock.ts';
import { distance, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { stage } from '../../engine/stage.ts';
import { takersAt } from '../../engine/touch.ts';
import { ScrollView } from '../../engine/widgets/index.ts';
import { doubleFingerScaleCtl } from '../common/component/doubleFingerScale/doubleFingerScaleCtl.ts';
import type { Gesture } from './gestures.ts';
import type { LastTouch, TouchPath } from './LastTouch.ts';
import { isBehindHead, placeOnPicture } from './onPeople.ts';
import { GROUND, isGround, seenAt } from './seenAt.ts';
import { isSeen } from './shapes.ts';
import type { Use } from './uses.ts';

/** A touch on its way to the level. Times are those of `clock.now()`. */
export interface Tap extends TouchPath {
  /** What hears the finger. It may be a list, and the `thing` one of its cards. */
  readonly taker: Node | undefined;
  /** When the finger was lifted. */
  readonly lifted: number | undefined;
  /** Of a touch that had to wait: where its thing was when the finger came down, and whom it served. */
  readonly old?: { readonly thingAt: Point | undefined; readonly meantFor: string | undefined };
}

/** The level, as far as the rules ask for it. */
export interface Around {
  readonly level: {
    readonly takesTouches: boolean;
    /** It is won or lost, though the end may still be told: no touch counts any more. */
    readonly isDecided: boolean;
    /** Somebody acts or speaks. */
    readonly isBusy: boolean;
    /** The person whom a touch on this thing serves. */
    meantFor(thing: Node): string;
    /** The gesture that a thing wants now. */
    gestureOn(thing: Node): Gesture | undefined;
    /** The thing that a touch takes: a card hands out what lies on it. */
    handedOut?(touched: Node): Node;
  };
  readonly last: LastTouch;
  /** The level's node. Its scene is the child "game". */
  layer(): Node;
}

/** A touch at this place, as the engine sees it. */
export function tapAt(from: Point): Tap {
  const taker = takersAt(stage.root, from).next().value ?? undefined;
  const card = taker?.get(ScrollView)?.content.children.find((one: Node) => one.live && one.holds(from));
  return { taker, thing: card ?? taker, from, to: from, made: clock.now(), lifted: undefined };
}

type Rules<Who, Asked> = Readonly<Record<string, (tap: Tap, around: Asked) => Who | undefined>>;

function decide<Who, Asked>(rules: Rules<Who, Asked>, tap: Tap, around: Asked): Who | undefined {
  for (const rule of Object.values(rules)) {
    const who = rule(tap, around);
    if (who !== undefined) return who;
  }
  return undefined;
}

// ---- 2. the finger has come down -----------------------------------------------------------------

/** Something of the game around the level takes it, or another thing of the level than the one under the finger. */
type Other = 'game' | Node;

export const COMES = {
  /** A button beside the level or a popup over it: the level has no part in that. */
  ofTheGame: ({ taker }, { layer }) =>
    taker && !taker.isWithin(layer()) && !layer().isWithin(taker) ? 'game' : undefined,

  /** Nothing hears it there but the ground. Scenes mark a jacket with a box, and players touch its sleeve. */
  ofThePicture: ({ taker, from }, { level, layer }) => {
    const game = layer().child('game');
    if (!game || (taker && taker.width < GROUND) || !level.takesTouches) return undefined;
    const isPlace = (one: Node) =>
      one.live && one.width < GROUND && one.hears('touchStart') && ![undefined, 'carry'].includes(level.gestureOn(one)); // things to carry hang from where they are taken
    return placeOnPicture(from, game.all().filter(isPlace), game);
  },
} satisfies Rules<Other, Around>;

/** The touch of a finger that has come down there, as the level is to hear of it. None if that is no touch of the level's. */
export function touchFrom(at: Point, around: Around): Tap | undefined {
  const tap = tapAt(at);
  const other = decide<Other, Around>(COMES, tap, around);
  return other === 'game' ? undefined : other ? tapAt(other.worldMiddle) : tap;
}

// ---- 3. may the level hear it now? ---------------------------------------------------------------

/** It waits, counts for nothing, or is for the person who is seen there. */
export type Fate = 'waits' | 'dropped' | 'person';

interface Queue extends Around {
  /** All touches before this one are over. */
  readonly isNext: boolean;
}

/** A touch that has waited longer is dropped, unless the finger is still down. */
const KEPT_SECONDS = 8;

export const HEARD = {
  /** It is won or lost. */
  afterTheEnd: (_tap, { level }) => (level.isDecided && !level.takesTouches ? 'dropped' : undefined),

  /** Somebody acts or speaks: it happens when he has ended. */
  whileBusy: (_tap, { level }) => (level.isBusy ? 'waits' : undefined),

  /** One after the other, and as far apart as they were made. */
  afterOthers: (_tap, { isNext }) => (isNext ? undefined : 'waits'),

  /** The second half of a double tap was meant for what was there before the first. It may still become another gesture. */
  repeatsTheLast: (tap, { last }) =>
    last.isRepeatedBy(tap) ? (tap.lifted === undefined ? 'waits' : 'dropped') : undefined,

  /** It has waited too long, or nothing can be done by now. */
  tooLate: ({ old, made, lifted }, { level }) => {
    const isLate = lifted !== undefined && clock.now() - made > KEPT_SECONDS * 1000;
    return old && (isLate || !level.takesTouches) ? 'dropped' : undefined;
  },

  /** Its thing has gone while it waited, or something else lies over it. */
  ofWhatHasGone: tap => {
    const isThere = () => tap.thing?.live !== false && tapAt(placeNow(tap)).taker === tap.taker;
    return tap.old && !isThere() ? 'dropped' : undefined;
  },

  /** The same button answers somebody else by now. */
  ofTheLastQuestion: ({ old, thing }, { level }) =>
    old && thing && old.meantFor !== level.meantFor(thing) ? 'dropped' : undefined,

  /** A tap on somebody's head is his, and not for the door behind him. Other gestures there are still the door's. */
  ofThePersonBefore: (tap, { level, layer }) => {
    const [at, game] = [placeNow(tap), layer().child('game')];
    const door = tap.taker && (level.handedOut?.(tap.taker) ?? tap.taker);
    if (!game || !door || !isBehindHead(door, at, game)) return undefined;
    const isDrawn = seenAt(game, at).some(one => !isGround(one.node) && one.node.isWithin(door));
    return isDrawn ? 'person' : undefined;
  },
} satisfies Rules<Fate, Queue>;

export const fateOf = (tap: Tap, queue: Queue) => decide<Fate, Queue>(HEARD, tap, queue);

/** How far the thing has moved while the touch waited: its finger goes along. */
export function movedSince({ thing, old }: Tap): Point {
  if (!thing?.valid || !old?.thingAt) return { x: 0, y: 0 };
  const { x, y } = thing.worldPosition;
  return { x: x - old.thingAt.x, y: y - old.thingAt.y };
}
function placeNow(tap: Tap): Point {
  const { x, y } = movedSince(tap);
  return { x: tap.from.x + x, y: tap.from.y + y };
}

// ---- 4. on a thing that can be used --------------------------------------------------------------

/** The finger on such a thing, or on a place that only marks something. */
export interface Hand {
  readonly thing: Node;
  readonly from: Point;
  readonly to: Point;
  /** All such things of the level. */
  readonly things: readonly Node[];
  usesOf(thing: Node): readonly Use[];
  /** Those of its uses that this gesture does now. */
  fitting(thing: Node): readonly Use[];
  isPossible(use: Use): boolean;
  isHarmful(use: Use): boolean;
}

/** The picture to zoom and move in which something lies that is only touched: its finger moves the picture as well. */
export const pictureAround = (thing: Node) => (thing.child('move') ? undefined : thing.closest(doubleFingerScaleCtl));

const isTapped = ({ swipe, onto }: Use) => !swipe && !onto;

/** Each is asked at its moment. */
export const ON_THING = {
  /** The finger pulls. Somebody can also be carried by a part of him that wants to be tapped: it is in him, or only lies over him. */
  ofTheWhole: ({ thing, from, things, usesOf }: Hand): Node | undefined => {
    if (usesOf(thing).some(({ swipe }) => swipe !== undefined)) return undefined;
    const isCarried = (node: Node) => things.includes(node) && node.child('move') && node.hears('touchStart');
    for (let node = thing.parent; node; node = node.parent) if (isCarried(node)) return node;
    const isSomebody = (node: Node) => node.live && !isSeen(node) && node.holds(from) && isCarried(node);
    return isSeen(thing) ? undefined : thing.parent?.children.findLast(isSomebody);
  },

  /** The finger is lifted, and has moved the large picture in which the thing lies. */
  ofThePictureAround: ({ thing, from, to }: Hand): boolean =>
    distance(from, to) > (pictureAround(thing)?.moveOffset ?? Number.POSITIVE_INFINITY),

  /** A place on another one, or on a thing, leaves to that the gesture that it doesn't want itself. */
  ofWhatLiesBeneath: ({ thing, from, things, usesOf, fitting, isPossible, isHarmful }: Hand): Node | undefined => {
    if (isSeen(thing) || fitting(thing).length > 0) return undefined;
    const wantsTaps = usesOf(thing).some(one => isTapped(one) && isPossible(one));
    const isMeant = (use: Use) => !use.onto && !(wantsTaps && isTapped(use)) && !isHarmful(use);
    return things.findLast(one => one !== thing && one.live && one.holds(from) && fitting(one).some(isMeant));
  },
} as const;
