// Who takes a touch. It passes what stands here from the top to the bottom, and the first rule that answers has decided. So a new odd
// case is a row in `taps.test.ts`, and perhaps a rule here. Where a thing is meant that was let go is told in `drops.ts`.
//
// 1. The engine has decided first, as on all screens (`takersAt` in `engine/touch.ts`): the topmost thing that hears fingers takes the
//    touch. What is only drawn lets it through, as bubbles do, and so does the empty edge of somebody's box where something is seen. A
//    thumb that lands up to 16 units beside a thing, where nothing else listens, has meant it.
// 2. `COMES`: a finger has come down. `Attention` asks.
// 3. `HEARD`: does the level hear it now? `Attention` asks, and `EarlyTouches` goes on asking while the touch waits.
// 4. `ON_THING`: the level hears it, on something that can be used. `Attention` asks for the first rule, and `Boxes` for the others. A
//    card stands for the thing on it. The list or the large picture in which a thing lies hears the finger as well, and follows it if
//    it goes on. While one finger is on a thing, a second one does nothing to others. Two fingers zoom a large picture; one that keeps
//    still meanwhile still taps its thing.
// 5. Of the thing's uses, the first one happens that fits the gesture (`uses.ts`): a tap may wander a little, and further on it is a
//    swipe.
// 6. Nothing has come of it, and `Attention` answers. A thing that wants another gesture gives a little and shows it. Whoever is seen
//    there repeats his wish or shakes his head, also for what he holds, and any other thing wobbles.

import { clock } from '../../engine/clock.ts';
import { distance, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { stage } from '../../engine/stage.ts';
import { besideThumb, takersAt } from '../../engine/touch.ts';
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
  /** It has had to wait: where its thing was when the finger came down, and whom that served. */
  readonly waited?: { readonly thingAt: Point | undefined; readonly meantFor: string | undefined };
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

/** The game around the level takes it, or another thing than the one under the finger: as if the finger had come down there. */
type Other = 'game' | Node;

export const COMES = {
  /** A button beside the level, or a popup over it: that works at any time, and the level hears nothing. */
  ofTheGame: ({ taker }, { layer }) =>
    taker && !taker.isWithin(layer()) && !layer().isWithin(taker) ? 'game' : undefined,

  /** Scenes mark a jacket with a place, and players touch its sleeve, where only the ground hears them. Not while somebody speaks. */
  ofThePlaceBeside: ({ taker, from }, { level, layer }) => {
    const game = layer().child('game');
    if (!game || (taker && taker.width < GROUND) || !level.takesTouches) return undefined;
    const wants = (one: Node) => ![undefined, 'carry'].includes(level.gestureOn(one)); // what is carried hangs from where it was taken
    const isPlace = (one: Node) => one.live && one.width < GROUND && one.hears('touchStart') && wants(one);
    return placeOnPicture(from, game.all().filter(isPlace), game);
  },

  /** A large picture hears every finger, also one that lands just beside a thing in it. */
  ofTheThingBeside: ({ taker, from }, { level }) => {
    if (!taker?.get(doubleFingerScaleCtl) || !level.takesTouches) return undefined;
    const isMeant = (one: Node | undefined) =>
      one !== undefined &&
      one.width < GROUND &&
      one.isWithin(taker) &&
      !one.child('move') &&
      tapAt(one.worldMiddle).taker === one;
    return besideThumb(from)
      .map(place => tapAt(place).taker)
      .find(isMeant);
  },
} satisfies Rules<Other, Around>;

/** The touch of a finger that has come down there, as the level is to hear of it. None if that is no touch of the level's. */
export function touchFrom(at: Point, around: Around): Tap | undefined {
  const tap = tapAt(at);
  const other = decide<Other, Around>(COMES, tap, around);
  return other === 'game' ? undefined : other ? tapAt(other.worldMiddle) : tap;
}

// ---- 3. may the level hear it now? ---------------------------------------------------------------

/** What becomes of a touch that the level doesn't hear now. */
export type Fate = 'waits' | 'dropped';

interface Queue extends Around {
  /** All touches before this one are over. */
  readonly isNext: boolean;
}

/** A touch that has waited longer is dropped, unless the finger is still down. */
const KEPT_SECONDS = 8;

export const HEARD = {
  /** It is won or lost. What waits already is dropped in its turn. */
  afterTheEnd: ({ waited }, { level }) => (!waited && level.isDecided && !level.takesTouches ? 'dropped' : undefined),

  /** Somebody acts or speaks. When he has ended the last touch happens, with those made within 0.6 seconds before it. */
  whileBusy: (_tap, { level }) => (level.isBusy ? 'waits' : undefined),

  /** Touches that have waited come first, one after the other. */
  afterOthers: (_tap, { isNext }) => (isNext ? undefined : 'waits'),

  /**
   * A second quick tap in one place was made for what lay there, or was asked, before the first one changed it. Where that has changed
   * nothing, the two are a double tap. While the finger is down it may still become another gesture. Whoever
   * taps through a talk goes on for a second, and presses nothing that comes up under his thumb.
   */
  repeatsTheLast: (tap, { last }) =>
    last.isRepeatedBy(tap) ? (tap.lifted === undefined ? 'waits' : 'dropped') : undefined,

  /** It has waited too long, or nothing can be done by now. */
  tooLate: ({ waited, made, lifted }, { level }) => {
    const isLate = lifted !== undefined && clock.now() - made > KEPT_SECONDS * 1000;
    return waited && (isLate || !level.takesTouches) ? 'dropped' : undefined;
  },

  /** Its thing has gone while it waited, or lies behind something else by now. */
  ofWhatHasGone: tap => {
    if (!tap.waited) return undefined;
    const { x, y } = movedSince(tap);
    const { taker } = tapAt({ x: tap.from.x + x, y: tap.from.y + y });
    return tap.thing?.live === false || taker !== tap.taker ? 'dropped' : undefined;
  },

  /** The same thing serves somebody else by now, as a button does under the next question. */
  ofTheLastQuestion: ({ waited, thing }, { level }) =>
    waited && thing && waited.meantFor !== level.meantFor(thing) ? 'dropped' : undefined,
} satisfies Rules<Fate, Queue>;

export const fateOf = (tap: Tap, queue: Queue) => decide<Fate, Queue>(HEARD, tap, queue);

/** How far the thing has moved while the touch waited: its finger goes along. */
export function movedSince({ thing, waited }: Tap): Point {
  if (!thing?.valid || !waited?.thingAt) return { x: 0, y: 0 };
  const { x, y } = thing.worldPosition;
  return { x: x - waited.thingAt.x, y: y - waited.thingAt.y };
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

/** Each rule is asked at its moment: as the finger is heard, as it pulls, as it is lifted, and when the thing has no use for that. */
export const ON_THING = {
  /** A tap on somebody's head is his, and not for the drawn door behind him. A swipe there is still for the door, if it wants one. */
  ofThePersonBefore: ({ thing, from }: Pick<Hand, 'thing' | 'from'>, scene: Node): boolean => {
    const isDrawn = seenAt(scene, from).some(({ node }) => !isGround(node) && node.isWithin(thing));
    return isDrawn && isBehindHead(thing, from, scene);
  },

  /** Pulling a part of somebody carries the whole person, and a tap stays with the part. It is in him, or only lies over him. */
  ofTheWhole: ({ thing, from, things, usesOf }: Hand): Node | undefined => {
    if (usesOf(thing).some(({ swipe }) => swipe !== undefined)) return undefined;
    const isCarried = (node: Node) => things.includes(node) && node.child('move') && node.hears('touchStart');
    for (let node = thing.parent; node; node = node.parent) if (isCarried(node)) return node;
    const isSomebody = (node: Node) => node.live && !isSeen(node) && node.holds(from) && isCarried(node);
    return isSeen(thing) ? undefined : thing.parent?.children.findLast(isSomebody);
  },

  /** The finger has moved the large picture in which the thing lies. */
  ofThePictureAround: ({ thing, from, to }: Hand): boolean => {
    const view = pictureAround(thing);
    return view?.hasMoved === true && distance(from, to) > view.moveOffset;
  },

  /** A bare place that has no use for this gesture passes it to the thing beneath. */
  ofWhatLiesBeneath: ({ thing, from, things, usesOf, fitting, isPossible, isHarmful }: Hand): Node | undefined => {
    if (isSeen(thing) || fitting(thing).length > 0) return undefined;
    const wantsTaps = usesOf(thing).some(one => isTapped(one) && isPossible(one));
    const isMeant = (use: Use) => !use.onto && !(wantsTaps && isTapped(use)) && !isHarmful(use);
    return things.findLast(one => one !== thing && one.live && one.holds(from) && fitting(one).some(isMeant));
  },
} as const;
