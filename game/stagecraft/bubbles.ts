// Places of bubbles. One rule for all: a bubble belongs to who speaks, follows him, and keeps clear of faces, counters and
// clocks, of what was touched last, and of what can be touched next. It chooses its place once, and its tail points at his mouth.

import { type Box, boxUnder, distance, middleOf, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { Sprite } from '../../engine/sprite.ts';
import { stage } from '../../engine/stage.ts';
import {
  type Head,
  headOn,
  isBeyond,
  isBubble,
  picturesAround,
  type Sight,
  shareUnder,
  sightsIn,
  thingsToTouch,
  touchedThing,
  wordsIn,
} from './sights.ts';
import { awayFromButtons, EDGE, narrow, overlap, paperOf, TUCKED, write } from './talk.ts';

/** The part of a level that its bubbles look at. */
export interface Surroundings {
  readonly scenery: Node;
  /** Nodes that no bubble may cover. */
  readonly overhead: readonly Node[];
  /** Whom a bubble belongs to, where the level says so: null for a voice from elsewhere. Otherwise it is whoever stands at its home. */
  ownerOf?(plate: Node): Node | null | undefined;
  /** Places on which something can be dropped now. */
  readonly dropPlaces?: readonly Node[];
  /** Nothing is to be touched any more: the level has been won or lost. */
  readonly isDecided?: boolean;
  /** Where the last finger was. */
  readonly touchedAt?: Point | undefined;
}

interface Stay {
  /** Where the scene or the level has put it, and where it went from there. */
  readonly home: Point;
  at: Point;
  readonly speaker: Node | undefined;
  /** Its place on the screen when it was chosen, and where the speaker stood then. */
  readonly origin: Point;
  readonly from: Point;
  /** What the tail points at. */
  head: Head;
  /** It glides when it has to make room while it is read: so far it has still to go. */
  lag: Point;
}
const stays = new WeakMap<Node, Stay>();

// ---- whose it is ---------------------------------------------------------------------------------

interface Owner {
  readonly speaker: Node;
  readonly home: Point;
  /** Where everybody stood then: who comes to this place later speaks from it as well. */
  readonly others: ReadonlyMap<Node, Point>;
}
const owners = new WeakMap<Node, Owner>();
const called = new WeakMap<Node, Node>();

/** The bubble speaks for this person or thing, until it is called by another one or sent away. */
export function callBubble(plate: Node, speaker: Node | undefined): void {
  if (speaker) called.set(plate, speaker);
  else called.delete(plate);
}

/** A tail may end so many heads away from its speaker; it hangs down to small people from further above. */
const [NEAR, BESIDE, FROM_ABOVE] = [3, 1.6, 0.45];
/** The first line may be said while the scene is still fading in. */
const FADING = 1;
/** Whoever has moved so far has come to a new place. */
const MOVED = 40;

function standsAt(home: Point, sights: readonly Sight[]): Node | undefined {
  const away = ({ box }: Sight) => {
    const [across, above] = [Math.abs(home.x - middleOf(box).x) / box.width, home.y - box.y - box.height];
    if (across > BESIDE) return Number.POSITIVE_INFINITY;
    return Math.hypot(across, (above / box.width) * (above > 0 ? FROM_ABOVE : 1));
  };
  let [nearest, least]: [Node | undefined, number] = [undefined, NEAR];
  for (const sight of sights) {
    const far = sight.kind === 'count' ? least : away(sight);
    if (far < least) [nearest, least] = [sight.node, far];
  }
  return nearest;
}

function ownerOf(plate: Node, home: Point, sights: readonly Sight[]): Node | undefined {
  const before = owners.get(plate);
  const isSeen = (node: Node) => sights.some(sight => sight.node === node);
  const there = standsAt(home, sights);
  if (before && isSeen(before.speaker) && distance(before.home, plate.position) < 1) {
    const was = there && before.others.get(there);
    const isNew = there && (!was || distance(was, there.worldPosition) > MOVED);
    if (!isNew) return before.speaker;
  }
  if (!there) return undefined;
  const others = new Map(sights.map(({ node }) => [node, node.worldPosition]));
  owners.set(plate, { speaker: there, home: plate.position, others });
  return there;
}

/** Remembers who stands at each bubble before anybody walks. */
export function meetSpeakers(plates: readonly Node[], scenery: Node): void {
  const sights = sightsIn(scenery, FADING);
  for (const plate of plates) ownerOf(plate, plate.worldPosition, sights);
}

function speakerOf(plate: Node, surroundings: Surroundings): Node | undefined {
  const owner = surroundings.ownerOf?.(plate);
  for (const node of [called.get(plate), owner]) if (node && node !== plate && headOn(node)) return node;
  if (owner === null || (owner && isBeyond(owner))) return undefined;
  const { scenery } = surroundings;
  const home = plate.worldPosition;
  return ownerOf(plate, home, sightsIn(scenery, FADING)) ?? thingBelow(home, scenery);
}

/** Things that speak stand so far below the home of their bubble, and are so large. */
const DROP = 170;
const [SMALLEST, LARGEST] = [45, 420];

/** A thing that speaks, where nobody has a head. */
function thingBelow(home: Point, scenery: Node): Node | undefined {
  let [nearest, least]: [Node | undefined, number] = [undefined, DROP];
  for (const node of scenery.all()) {
    if (!node.live || node.opacity === 0 || isBubble(node) || isBubble(node.parent!)) continue;
    if (!node.get(Skeleton) && !node.get(Sprite)?.frame) continue;
    const { x, y, width, height } = boxUnder(node.worldMatrix, node.box);
    if (Math.min(width, height) < SMALLEST || Math.max(width, height) > LARGEST) continue;
    const aside = Math.max(0, Math.abs(home.x - x - width / 2) - width / 2);
    const far = Math.abs(home.y - y - height) + 2 * aside;
    if (far < least) [nearest, least] = [node, far];
  }
  return nearest;
}

// ---- its place -----------------------------------------------------------------------------------

const STEP = 20;
/** How far the paper may lie from the mouth, beside and above or below it. */
const [ASIDE, ABOVE] = [260, 440];
/** A tail of this length costs nothing. */
const SHORT = 60;
/** The costs of each unit away from its home and of the tail's length, and of a tail across somebody else. */
const [LEAVES, REACHES, CROSSES] = [0.4, 1.2, 900];
/** Tails point down as a rule: below somebody whose head is wider than that a bubble hides his clothes. */
const BELOW = { cost: 600, headWidth: 45 };

/** Something that a bubble keeps clear of: what it costs to cover all of it, and besides to cover more than a little. */
interface Cover {
  readonly box: Box;
  readonly whole: number;
  readonly missed: number;
}
const MISSED = 0.12;
const FACE = { whole: 2500, missed: 700 };
const ONE_OF_MANY = { whole: 500, missed: 140 };
const TOUCHED = { whole: 900, missed: 250 };
const WORDS = { whole: 700, missed: 200 };
const TO_TOUCH = { whole: 450, missed: 120 };
const WORN = { whole: 900, missed: 250 };
/** Where there are more things or words than that, each of them counts less. */
const FEW = 10;

const partOf = ({ whole, missed }: typeof FACE, share: number) => ({ whole: whole * share, missed: missed * share });

/** Heads nod and people hop: a bubble keeps off a face by this share of its width. */
const LEEWAY = 0.2;
function larger({ x, y, width, height }: Box): Box {
  const room = LEEWAY * width;
  return { x: x - room, y: y - room, width: width + 2 * room, height: height + 2 * room };
}

function coversFor(
  plate: Node,
  head: Box,
  { scenery, touchedAt, dropPlaces, isDecided }: Surroundings,
  sights: readonly Sight[],
): Cover[] {
  const isSpoken = plate.child('talkTail') !== undefined; // messages lie below everything, and stay there
  const things = isSpoken && !isDecided ? thingsToTouch(scenery, dropPlaces) : [];
  const words = isSpoken ? wordsIn(scenery) : [];
  const worn = isSpoken && head.width > 0 ? picturesAround(head, scenery) : [];
  const shareOf = (many: readonly unknown[]) => Math.min(1, FEW / many.length);
  const others = (plate.parent?.children ?? []).filter(
    other => other !== plate && other.live && other.child('text') && other.get(Sprite),
  );
  return [
    ...sights.flatMap(({ kind, box, isOneOfMany }) =>
      kind === 'head' ? [] : { box: kind === 'face' ? larger(box) : box, ...(isOneOfMany ? ONE_OF_MANY : FACE) },
    ),
    ...others.map(other => ({ box: paperOf(other), ...FACE })),
    ...(touchedAt && isSpoken ? [{ box: touchedThing(scenery, touchedAt), ...TOUCHED }] : []),
    ...things.map(({ box }) => ({ box, ...partOf(TO_TOUCH, shareOf(things)) })),
    ...words.map(box => ({ box, ...partOf(WORDS, shareOf(words)) })),
    ...worn.map(box => ({ box, ...partOf(WORN, Math.min(1, 3 / worn.length)) })),
  ];
}

/** Where the face is in a moment of somebody who jumps. */
function wayUp({ node, box }: Sight): Cover[] {
  const rise = (node.get(Skeleton)?.riseOf('root') ?? 0) * Math.abs(node.worldMatrix[3]);
  return rise > HOP ? [{ box: { ...box, y: box.y + rise }, ...FACE }] : [];
}
const HOP = 25;

/** Where the face is of somebody who is a picture. */
const upperHalf = ({ x, y, width, height }: Box): Box => ({ x, y: y + height / 2, width, height: height / 2 });

const costOf = (covers: readonly Cover[], paper: Box) =>
  covers.reduce((sum, { box, whole, missed }) => {
    const share = shareUnder(box, paper);
    return share > 0 ? sum + share * whole + (share > MISSED ? missed : 0) : sum;
  }, 0);

/** On the screen, beside the game's buttons and below the task. */
function isAllowed(box: Box, overhead: readonly Node[], highest: number): boolean {
  const isInside =
    box.y + box.height <= highest && box.x >= EDGE && box.x + box.width <= stage.width - EDGE && box.y >= EDGE;
  if (!isInside) return false;
  const away = awayFromButtons(box);
  return away.x === 0 && away.y === 0 && overlap(box, overhead) === 0;
}

/** Bubbles end below the task. */
const highestPlace = (overhead: readonly Node[]) =>
  Math.min(
    stage.height - EDGE,
    ...overhead.filter(one => one.live && one.width > 0).map(one => one.worldBox().y + TUCKED),
  );

/** Moves a box onto the screen and below the task. */
function broughtInside(box: Box, overhead: readonly Node[]): Box {
  const inside = { ...box, x: Math.max(EDGE, Math.min(box.x, stage.width - EDGE - box.width)) };
  inside.y = Math.max(EDGE, Math.min(box.y, highestPlace(overhead) - box.height));
  inside.y -= overlap(inside, overhead);
  const away = awayFromButtons(inside);
  inside.x += away.x;
  inside.y += away.y;
  inside.y -= overlap(inside, overhead);
  return inside;
}

/** Back to where the plate was put, as far as nobody else has moved it since. */
function goHome(plate: Node): void {
  const stay = stays.get(plate);
  if (!stay) return;
  if (plate.x === stay.at.x) plate.x = stay.home.x;
  if (plate.y === stay.at.y) plate.y = stay.home.y;
}

/** Tails end so far above a head. */
const GAP = 14;

/** The place that a bubble would have if nothing were in its way: its home, or the same place over who has gone elsewhere. */
function wishedPlace(paper: Box, tail: Point, { box, mouth }: Head): Box {
  const top = box.y + box.height;
  const isHome = Math.abs(tail.x - mouth.x) < box.width * 0.8 && tail.y > top - 25 && tail.y < top + 60;
  return isHome ? paper : { ...paper, x: paper.x + mouth.x - tail.x, y: paper.y + top + GAP - tail.y };
}

/** Finds a bubble its place. Without a tail it only moves up and down. */
export function place(plate: Node, surroundings: Surroundings): void {
  const { scenery, overhead } = surroundings;
  const shown = plate.worldPosition;
  goHome(plate);
  const home = plate.position;
  const sights = sightsIn(scenery);
  const tail = plate.worldPosition;
  const hasTail = plate.child('talkTail') !== undefined;
  const speaker = hasTail ? speakerOf(plate, surroundings) : undefined;
  const head = (speaker && headOn(speaker)) ?? { mouth: tail, box: { ...tail, width: 0, height: 0 } };
  const paper = paperOf(plate);
  const wished = broughtInside(speaker ? wishedPlace(paper, tail, head) : paper, overhead);
  const covers = coversFor(plate, head.box, surroundings, sights);
  if (speaker && !sights.some(({ node }) => node.isWithin(speaker))) covers.push({ box: upperHalf(head.box), ...FACE });
  covers.push(...sights.flatMap(sight => (sight.kind === 'face' ? wayUp(sight) : [])));
  const faces = sights.flatMap(({ kind, node, box }) =>
    kind === 'count' || (speaker && node.isWithin(speaker)) ? [] : box,
  );
  const highest = highestPlace(overhead);

  const costAt = (box: Box, most: number) => {
    let cost = (hasTail ? LEAVES : 1) * Math.hypot(box.x - wished.x, box.y - wished.y);
    if (hasTail) {
      const root = rootOf(box, head.mouth);
      cost += REACHES * Math.max(0, distance(root, tipOf(root, head)) - SHORT);
      if (box.y < head.mouth.y && head.box.width > BELOW.headWidth) cost += BELOW.cost;
      if (cost < most && faces.some(face => crosses(root, head.mouth, face))) cost += CROSSES;
    }
    return cost < most ? cost + costOf(covers, box) : cost;
  };
  let [best, least] = [wished, costAt(wished, Number.POSITIVE_INFINITY)];
  const { mouth } = head;
  const columns = hasTail ? Math.ceil((paper.width + 2 * ASIDE) / STEP) : 0;
  const [lowest, rows] = hasTail
    ? [mouth.y - ABOVE - paper.height, (2 * ABOVE + paper.height) / STEP]
    : [EDGE, stage.height / STEP];
  if (costOf(covers, wished) > 0 || least > CROSSES)
    for (let column = 0; column <= columns; column++)
      for (let row = 0; row <= rows; row++) {
        const x = hasTail ? mouth.x - ASIDE - paper.width + column * STEP : wished.x;
        const box = { ...paper, x, y: lowest + row * STEP };
        if (!isAllowed(box, overhead, highest)) continue;
        const cost = costAt(box, least);
        if (cost < least) [best, least] = [box, cost];
      }

  const origin = { x: tail.x + best.x - paper.x, y: tail.y + best.y - paper.y };
  plate.worldPosition = origin;
  const isRead = plate.opacity === 255 && stays.has(plate);
  const lag = isRead ? { x: shown.x - origin.x, y: shown.y - origin.y } : { x: 0, y: 0 };
  const from = speaker?.worldPosition ?? origin;
  stays.set(plate, { home, at: plate.position, speaker, origin, from, head, lag });
  if (isRead) goOn(plate, overhead, 0);
  if (hasTail) plate.child('talkTail')!.active = speaker !== undefined; // a voice from elsewhere points at nobody
  point(plate, head);
}

/** Whether a face, a counter or a clock has come under a bubble. */
export function coversSomebody(plate: Node, scenery: Node): boolean {
  const paper = paperOf(plate);
  return sightsIn(scenery).some(
    ({ kind, box, isOneOfMany }) => kind !== 'head' && !isOneOfMany && shareUnder(box, paper) > MISSED,
  );
}

/** It was said before its speaker had come, and now he is there. */
export function findsSpeaker(plate: Node, surroundings: Surroundings): boolean {
  const stay = stays.get(plate);
  const isAlone = stay && !stay.speaker && plate.child('talkTail') !== undefined;
  return isAlone === true && speakerOf(plate, surroundings) !== undefined;
}

/** Somebody is seen to speak in it, and takes it along. */
export const hasSpeaker = (plate: Node): boolean => stays.get(plate)?.speaker?.live ?? false;

// ---- while it is read ----------------------------------------------------------------------------

/** People sway a little where they stand. */
const SWAY = 12;
const GLIDES = 9;

/** Takes a bubble along with its speaker. */
export function goOn(plate: Node, overhead: readonly Node[], seconds: number): void {
  const stay = stays.get(plate);
  if (!stay || plate.x !== stay.at.x || plate.y !== stay.at.y) return; // the level moves it by itself
  const { speaker, origin, from, lag } = stay;
  const now = speaker?.live ? speaker.worldPosition : undefined;
  const far = now ? distance(now, from) : 0;
  const share = far > SWAY ? 1 - SWAY / far : 0;
  if (share === 0 && lag.x === 0 && lag.y === 0 && distance(plate.worldPosition, origin) < 1) return;
  const left = Math.max(0, 1 - seconds * GLIDES);
  stay.lag = Math.hypot(lag.x, lag.y) * left < 1 ? { x: 0, y: 0 } : { x: lag.x * left, y: lag.y * left };
  const by = now ? { x: (now.x - from.x) * share, y: (now.y - from.y) * share } : { x: 0, y: 0 };
  plate.worldPosition = { x: origin.x + by.x + stay.lag.x, y: origin.y + by.y + stay.lag.y };
  if (far > SWAY) {
    const paper = paperOf(plate);
    const { x, y } = broughtInside(paper, overhead);
    const place = plate.worldPosition;
    plate.worldPosition = { x: place.x + x - paper.x, y: place.y + y - paper.y };
  }
  stay.at = plate.position;
  point(plate, movedBy(stay.head, by));
}

const movedBy = ({ mouth, box }: Head, { x, y }: Point): Head => ({
  mouth: { x: mouth.x + x, y: mouth.y + y },
  box: { ...box, x: box.x + x, y: box.y + y },
});

/** Points the tail at the speaker's mouth as it is now: he may have sat down, or the level has moved his bubble. */
export function pointAgain(plate: Node): void {
  const { speaker } = stays.get(plate) ?? {};
  const head = speaker && headOn(speaker);
  if (head) point(plate, head);
}

/** Somebody else says the same at the same time as the speaker. */
export async function echo(say: () => Promise<void>, speaker: Node, plate: Node, text: string): Promise<void> {
  const widen = [speaker, plate].map(narrow);
  const saying = say();
  write(plate, text);
  Object.assign(plate, { active: true, opacity: 255 });
  const homes = [speaker, plate].map(one => [one, one.x] as const);
  for (const [one] of homes) {
    one.x += toOwnHalf(one.worldBox());
    pointAgain(one);
  }
  await saying;
  plate.active = false;
  for (const [one, x] of homes) one.x = x;
  for (const one of widen) one();
}
/** How far a plate reaches over the middle of the screen, and has to go back. */
function toOwnHalf({ x, width }: Box): number {
  const [left, right] = [stage.width / 2 - x, x + width - stage.width / 2];
  return left > right ? -Math.max(0, right) : Math.max(0, left);
}

// ---- its tail ------------------------------------------------------------------------------------

/** The tail's root lies so far within the paper, and the drawing is so long. */
const ROOT = 32;
const TAIL_LENGTH = 100;
const [SHORTEST, LONGEST] = [54, 340];

const within = (value: number, from: number, size: number) =>
  Math.max(from + Math.min(ROOT, size / 2), Math.min(value, from + size - Math.min(ROOT, size / 2)));
const rootOf = ({ x, y, width, height }: Box, mouth: Point): Point => ({
  x: within(mouth.x, x, width),
  y: within(mouth.y, y, height),
});

/** Where a tail from there reaches the head; it goes no further. */
function tipOf(root: Point, { mouth, box }: Head): Point {
  const middle = middleOf(box);
  const isOutside = (p: Point) =>
    ((p.x - middle.x) / (box.width / 2 + 4)) ** 2 + ((p.y - middle.y) / (box.height / 2 + 4)) ** 2 > 1;
  for (let share = 0; share < 1; share += 0.05) {
    const at = { x: mouth.x + (root.x - mouth.x) * share, y: mouth.y + (root.y - mouth.y) * share };
    if (isOutside(at)) return at;
  }
  return root;
}

function crosses(root: Point, mouth: Point, box: Box): boolean {
  const step = 15 / Math.max(distance(root, mouth), 15);
  for (let share = step; share < 1; share += step) {
    const [x, y] = [root.x + (mouth.x - root.x) * share, root.y + (mouth.y - root.y) * share];
    if (x > box.x && x < box.x + box.width && y > box.y && y < box.y + box.height) return true;
  }
  return false;
}

/** The end of a bubble's tail on the screen. */
export const tailEnd = (plate: Node): Point =>
  plate.child('talkTail')?.toWorld({ x: 0, y: -TAIL_LENGTH }) ?? plate.worldPosition;

function point(plate: Node, head: Head): void {
  const tail = plate.child('talkTail');
  if (!tail) return;
  const root = rootOf(paperOf(plate), head.mouth);
  const [from, to, mouth] = [root, tipOf(root, head), head.mouth].map(at => plate.toLocal(at)) as [Point, Point, Point];
  const way = distance(from, to) > 1 ? to : mouth;
  tail.position = from;
  tail.angle = (Math.atan2(way.x - from.x, from.y - way.y) * 180) / Math.PI;
  tail.scaleY = Math.max(SHORTEST, Math.min(distance(from, to), LONGEST)) / TAIL_LENGTH;
}
