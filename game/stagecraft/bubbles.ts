// Finds a place for each talk bubble. A bubble stands beside its speaker and follows him, and its tail points at his mouth. It
// keeps clear of faces, counters and clocks, of what was touched last, and of what can be touched next: covering them costs
// points, and the cheapest place is taken.

import { type Box, distance, middleOf, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { Sprite } from '../../engine/sprite.ts';
import { levelBox } from '../common/window.ts';
import {
  type Head,
  headOfStanding,
  headOn,
  isSomebody,
  picturesAround,
  type Sight,
  shareUnder,
  sightsIn,
  thingsToTouch,
  touchedThing,
  wholeHeadOf,
  wordsIn,
} from './sights.ts';
import { awayFromButtons, besideEdges, type Ceiling, ceilingsOf, EDGE, overlap, paperOf, write } from './talk.ts';

/** The part of a level that its bubbles look at. */
export interface Surroundings {
  readonly scenery: Node;
  /** Nodes that no bubble may cover. */
  readonly overhead: readonly Node[];
  /** All who may speak in a bubble now: the first of them who is seen does. Nobody where the voice comes from elsewhere. */
  speakersIn(bubble: string): readonly Node[];
  /** People who are only pictures: no tail runs over their heads. */
  readonly bystanders?: readonly Node[];
  /** Places on which something can be dropped now. */
  readonly dropPlaces?: readonly Node[];
  /** It is won or lost: bubbles may cover things to touch. */
  readonly isDecided?: boolean;
  /** Where the last finger was. */
  readonly touchedAt?: Point | undefined;
}

/** The place that a bubble has found for its line. */
interface Stay {
  /** Where the scene or the level has put it. */
  readonly home: Point;
  /** Where it is now. When it is elsewhere, the level has moved it. */
  at: Point;
  /** All who may be seen to speak this line, and the one who is. */
  readonly speakers: readonly Node[];
  readonly speaker: Node | undefined;
  /** The chosen place on the screen, and where the speaker stood and the level lay then. */
  readonly origin: Point;
  readonly from: Point;
  readonly level: Box;
  /** What the tail points at. */
  head: Head;
  /** The speaker jumps: the tail follows him up and down. */
  readonly isLively: boolean;
  /** How far it has still to glide, when it has changed its place while it is read. */
  lag: Point;
  /** Faces, counters and clocks that it covers, as there was no better place. */
  readonly covered: ReadonlyMap<Node, Point>;
}
const stays = new WeakMap<Node, Stay>();

const hasTail = (plate: Node) => plate.child('talkTail') !== undefined;

const firstSeen = (speakers: readonly Node[]) => speakers.find(one => headOn(one));

// ---- its place -----------------------------------------------------------------------------------

/** Places are tried in steps of this many units. */
const STEP = 20;
/** How far the paper may lie from the mouth, beside and above or below it. */
const [ASIDE, ABOVE] = [260, 440];
/** A tail of this length costs nothing. */
const SHORT = 60;
/** The costs of each unit away from the wished place, of each unit of the tail's length, and of a tail across somebody else. */
const [LEAVES, REACHES, CROSSES] = [0.4, 1.2, 1100];
/** Beyond that length a tail looks like a spike, and costs so much more. */
const SPIKE = { length: 170, cost: 2 };
/** Tails point down as a rule: below somebody whose head is wider than that a bubble hides his clothes. */
const BELOW = { cost: 600, headWidth: 45 };

/**
 * Something that a bubble keeps clear of. `whole` is the cost of covering all of it, a part costs less; `missed` comes on top
 * when more than a little is covered.
 */
interface Cover {
  readonly box: Box;
  readonly whole: number;
  readonly missed: number;
}
const MISSED = 0.12;
const FACE = { whole: 2500, missed: 700 };
/** Two bubbles that touch look like one. */
const SAID = { whole: 9000, missed: 700 };
const ONE_OF_MANY = { whole: 500, missed: 140 };
const TOUCHED = { whole: 900, missed: 250 };
const WORDS = { whole: 700, missed: 200 };
const TO_TOUCH = { whole: 450, missed: 120 };
const WORN = { whole: 900, missed: 250 };
const HAIR = { whole: 900, missed: 250 };
const BODY = { whole: 250, missed: 0 };
/** Where there are more heads, or more things or words than that, each of them counts less. */
const [FEW_HEADS, FEW] = [5, 10];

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
  pictures: readonly Box[],
): Cover[] {
  const isSpoken = plate.child('talkTail') !== undefined; // messages lie below everything, and stay there
  const things = isSpoken && !isDecided ? thingsToTouch(scenery, dropPlaces) : [];
  const words = isSpoken ? wordsIn(scenery) : [];
  const worn = isSpoken && head.width > 0 ? picturesAround(head, scenery) : [];
  const heads = isSpoken ? sights.flatMap(wholeHead) : [];
  const shareOf = (many: readonly unknown[], few = FEW) => Math.min(1, few / many.length);
  return [
    ...sights.flatMap(({ kind, box, isOneOfMany }) =>
      kind === 'head' ? [] : { box: kind === 'face' ? larger(box) : box, ...(isOneOfMany ? ONE_OF_MANY : FACE) },
    ),
    ...pictures.map(box => ({ box, ...FACE })),
    ...heads.flatMap(box => [
      { box, ...partOf(HAIR, shareOf(heads, FEW_HEADS)) },
      { box: bodyBelow(box), ...partOf(BODY, shareOf(heads, FEW_HEADS)) },
    ]),
    ...sights.flatMap(sight => (sight.kind === 'face' ? wayUp(sight) : [])),
    ...papersBeside(plate).map(box => ({ box, ...SAID })),
    ...(touchedAt && isSpoken ? [{ box: touchedThing(scenery, touchedAt), ...TOUCHED }] : []),
    ...things.map(({ box }) => ({ box, ...partOf(TO_TOUCH, shareOf(things)) })),
    ...words.map(box => ({ box, ...partOf(WORDS, shareOf(words)) })),
    ...worn.map(box => ({ box, ...partOf(WORN, Math.min(1, 3 / worn.length)) })),
  ];
}

/** The place of chest and belly below a head. */
const bodyBelow = ({ x, y, width, height }: Box): Box => ({ x, y: y - 1.4 * height, width, height: 1.4 * height });

/** The bubbles of others who speak at the same time. */
const papersBeside = (plate: Node): Box[] =>
  (plate.parent?.children ?? [])
    .filter(other => other !== plate && other.live && other.child('text') && other.get(Sprite))
    .map(paperOf);

/** A head with hair and hat. Nobody misses those in a crowd. */
function wholeHead({ node, kind, isOneOfMany }: Sight): Box | [] {
  const figure = kind !== 'count' && !isOneOfMany ? node.get(Skeleton) : undefined;
  return (figure && wholeHeadOf(figure)) ?? [];
}

/** How far up a person's head jumps, on the screen. Nothing for those who only sway. */
function jumpOf(node: Node): number | undefined {
  const { up, all } = node.get(Skeleton)?.riseOfHead() ?? { up: 0, all: 0 };
  const size = Math.abs(node.worldMatrix[3]);
  return all * size > HOP ? up * size : undefined;
}
const HOP = 25;

/** The place where the face of somebody who jumps will be in a moment. */
function wayUp({ node, box }: Sight): Cover[] {
  const up = jumpOf(node);
  return up ? [{ box: { ...box, y: box.y + up }, ...FACE }] : [];
}

/** The cost of what lies under a bubble's paper. Counts no further than to `most`. */
function costOf(covers: readonly Cover[], paper: Box, most = Number.POSITIVE_INFINITY): number {
  let cost = 0;
  for (const { box, whole, missed } of covers) {
    const share = shareUnder(box, paper);
    if (share > 0) cost += share * whole + (share > MISSED ? missed : 0);
    if (cost >= most) break;
  }
  return cost;
}

/** Whether a bubble lies within the level, beside the game's buttons and below the task. */
function isAllowed(box: Box, ceilings: readonly Ceiling[]): boolean {
  if (box.x !== besideEdges(box.x, box.width) || box.y < EDGE || overlap(box, ceilings) > 0) return false;
  const away = awayFromButtons(box);
  return away.x === 0 && away.y === 0;
}

/** Moves a box into the level and below the task. */
function broughtInside(box: Box, ceilings: readonly Ceiling[]): Box {
  const x = besideEdges(box.x, box.width);
  const inside = { ...box, x, y: Math.max(EDGE, box.y) };
  inside.y -= overlap(inside, ceilings);
  const away = awayFromButtons(inside);
  inside.x += away.x;
  inside.y += away.y;
  inside.y -= overlap(inside, ceilings);
  return inside;
}

/** Where the scene or the level has put a plate, before it was moved to where it is read. */
export function homeOf(plate: Node): Point {
  const { x, y } = plate;
  const stay = stays.get(plate);
  return stay ? { x: x === stay.at.x ? stay.home.x : x, y: y === stay.at.y ? stay.home.y : y } : { x, y };
}

/** Tails end so far above a head. */
const GAP = 14;

/**
 * The place that a bubble would have if nothing were in its way: its home, or above the head of a speaker who stands elsewhere.
 */
function wishedPlace(paper: Box, tail: Point, { box, mouth }: Head): Box {
  const top = box.y + box.height;
  const isHome = Math.abs(tail.x - mouth.x) < box.width * 0.8 && tail.y > top - 25 && tail.y < top + 60;
  return isHome ? paper : { ...paper, x: paper.x + mouth.x - tail.x, y: paper.y + top + GAP - tail.y };
}

/** Pictures that speak in some of these bubbles, by the group of all bubbles. */
const speakingPictures = new WeakMap<Node, readonly Node[]>();

/** Heads of people who are only pictures, and have bubbles of their own. */
function headsInPictures(plate: Node, level: Surroundings, speaker?: Node): Box[] {
  const group = plate.parent!;
  const pictures =
    speakingPictures.get(group) ??
    [...new Set(group.children.flatMap(({ name }) => level.speakersIn(name)))].filter(one => !isSomebody(one));
  speakingPictures.set(group, pictures);
  const others = pictures.filter(one => one.valid && one !== speaker);
  return others.flatMap(one => headOfStanding(one) ?? []).filter(({ width }) => width < DOOR);
}
/** A picture as wide as that is no head, but a door behind which somebody speaks. */
const DOOR = 130;

/** A face isn't seen when so much of it lies behind the speaker's head. */
const BEHIND = 0.6;

/** Finds the place of a bubble, beside the first of its speakers who is seen. A plate without a tail only moves up and down. */
export function place(plate: Node, surroundings: Surroundings, speakers = surroundings.speakersIn(plate.name)): void {
  const before = stays.get(plate);
  const shown = plate.worldPosition;
  const home = homeOf(plate);
  plate.position = home;
  const tail = plate.worldPosition;
  const seen = sightsIn(surroundings.scenery);
  const isLit = seen.some(({ kind }) => kind !== 'count');
  const sights = isLit ? seen : sightsIn(surroundings.scenery, 1); // the whole scene fades in
  /** Somebody may be there twice: in the scene, and on the page that covers it. */
  const isInSight = (one: Node) => !isSomebody(one) || sights.some(({ node }) => node.isWithin(one));
  const speaker = firstSeen(speakers.filter(isInSight)) ?? firstSeen(speakers);
  const now = (speaker && headOn(speaker)) ?? { mouth: tail, box: { ...tail, width: 0, height: 0 } };
  const jumps = (speaker?.all() ?? []).flatMap(node => (node.live ? (jumpOf(node) ?? []) : []));
  const head = movedBy(now, { x: 0, y: Math.max(0, Math.max(0, ...jumps) - SHORT) }); // his tail is shorter up there
  const ceilings = ceilingsOf(surroundings.overhead);
  const paper = paperOf(plate);
  const wished = broughtInside(speaker ? wishedPlace(paper, tail, head) : paper, ceilings);
  const isOwn = ({ node }: Sight) => speaker !== undefined && node.isWithin(speaker);
  const pictures = headsInPictures(plate, surroundings, speaker);
  const bystanders = (surroundings.bystanders ?? []).flatMap(one => headOfStanding(one) ?? []);
  const covers = coversFor(plate, head.box, surroundings, sights, pictures);
  if (speaker && !sights.some(isOwn)) covers.push({ box: head.box, ...FACE });
  const isBehind = ({ box }: Sight) => shareUnder(box, head.box) > BEHIND;
  const others = [
    ...sights.flatMap(sight => (sight.kind === 'count' || isOwn(sight) || isBehind(sight) ? [] : sight.box)),
    ...[...pictures, ...bystanders].filter(box => shareUnder(box, head.box) < BEHIND / 2),
    ...papersBeside(plate),
  ];
  const best = hasTail(plate)
    ? bestPlace(wished, head, covers, others, ceilings)
    : bestHeight(wished, covers, ceilings);

  const origin = { x: tail.x + best.x - paper.x, y: tail.y + best.y - paper.y };
  plate.worldPosition = origin;
  const isRead = plate.opacity === 255 && before !== undefined;
  const lag = isRead ? { x: shown.x - origin.x, y: shown.y - origin.y } : { x: 0, y: 0 };
  const from = speaker?.worldPosition ?? origin;
  const stayed = before && distance(before.origin, origin) < 1 ? before.covered : [];
  const covered = new Map([...stayed, ...coveredBy(best, sights)]);
  stays.set(plate, {
    home,
    at: plate.position,
    speakers,
    speaker,
    origin,
    from,
    level: levelBox(),
    head: now,
    isLively: jumps.length > 0,
    lag,
    covered,
  });
  if (isRead) takeAlong(plate, surroundings, 0);
  if (hasTail(plate)) plate.child('talkTail')!.active = speaker !== undefined; // a voice from elsewhere points at nobody
  point(plate, now);
}

/** The cheapest place for a spoken line. It is the wished one if nothing is covered there, nor anybody by the tail. */
function bestPlace(
  wished: Box,
  head: Head,
  covers: readonly Cover[],
  others: readonly Box[],
  ceilings: readonly Ceiling[],
): Box {
  const { mouth } = head;
  const { width, height } = wished;
  const isSmall = head.box.width <= BELOW.headWidth;
  const dearest = covers.toSorted((one, other) => other.whole - one.whole); // first, so that bad places are soon given up
  /** A high cost is only told as far as it takes to see that it is no less than `most`. */
  const costAt = (box: Box, most = Number.POSITIVE_INFINITY): number => {
    let cost = LEAVES * Math.hypot(box.x - wished.x, box.y - wished.y);
    if (cost >= most) return cost;
    const root = rootOf(box, mouth);
    const tail = distance(root, tipOf(root, head));
    cost += REACHES * Math.max(0, tail - SHORT) + SPIKE.cost * Math.max(0, tail - SPIKE.length);
    if (!isSmall && isBelow(box, head)) cost += BELOW.cost;
    if (cost < most && others.some(face => crosses(root, mouth, face))) cost += CROSSES;
    return cost < most ? cost + costOf(dearest, box, most - cost) : cost;
  };
  let [best, least] = [wished, costAt(wished)];
  if (least <= CROSSES && costOf(covers, wished) === 0) return wished;
  const look = (across: number, up: number) => {
    const x = wished.x + across * STEP;
    const inside = besideEdges(x, width);
    const box = { x: Math.abs(x - inside) < STEP ? inside : x, y: wished.y + up * STEP, width, height };
    const isNear =
      box.x > mouth.x - ASIDE - width &&
      box.x < mouth.x + ASIDE &&
      box.y > mouth.y - ABOVE - height &&
      box.y < mouth.y + ABOVE;
    if (!isNear || !isAllowed(box, ceilings)) return;
    const cost = costAt(box, least);
    if (cost < least) [best, least] = [box, cost];
  };
  // Further and further around, as long as the way there costs less than the best place so far.
  for (let away = 1; away * STEP < Math.min(levelBox().height, least / LEAVES); away++)
    for (let one = -away; one < away; one++) {
      look(one, away);
      look(away, -one);
      look(-one, -away);
      look(-away, one);
    }
  return best;
}

/** Whether a bubble lies under a speaker's chin, or beside him and lower than his head. */
function isBelow({ x, y, width, height }: Box, { box, mouth }: Head): boolean {
  const isBeside = x >= box.x + box.width || x + width <= box.x;
  return isBeside ? y + height / 2 < box.y : y < mouth.y;
}

/** The best place for a message, which only moves up and down. */
function bestHeight(wished: Box, covers: readonly Cover[], ceilings: readonly Ceiling[]): Box {
  let [best, least] = [wished, costOf(covers, wished)];
  for (let away = STEP; away < Math.min(levelBox().height, least); away += STEP)
    for (const y of [wished.y + away, wished.y - away]) {
      const box = { ...wished, y };
      const cost = isAllowed(box, ceilings) ? away + costOf(covers, box) : least;
      if (cost < least) [best, least] = [box, cost];
    }
  return best;
}

/** Faces, counters and clocks under a bubble, and where they are. */
const coveredBy = (paper: Box, sights: readonly Sight[]) =>
  sights.flatMap(({ kind, node, box, isOneOfMany }): [Node, Point][] =>
    kind !== 'head' && !isOneOfMany && shareUnder(box, paper) > MISSED ? [[node, middleOf(box)]] : [],
  );

/** People sway a little where they stand, and whoever has moved so far has come to a new place. */
const [SWAY, MOVED] = [12, 40];

/** Finds a bubble a new place when its speaker has come at last, or when a face, a counter or a clock has come under it. */
export function lookRound(plate: Node, surroundings: Surroundings): void {
  const stay = stays.get(plate);
  if (!stay) return;
  const { speaker, speakers, covered, isLively } = stay;
  const isAlone = !speaker || !headOn(speaker);
  /** The bubble has left room for the jumps of its own speaker. */
  const isExpected = (node: Node) => isLively && speaker !== undefined && node.isWithin(speaker);
  const isNew = ([node, at]: readonly [Node, Point]) =>
    !isExpected(node) && distance(covered.get(node) ?? NOWHERE, at) > MOVED;
  if ((isAlone && firstSeen(speakers)) || coveredBy(paperOf(plate), sightsIn(surroundings.scenery)).some(isNew))
    place(plate, surroundings, speakers);
  else pointAgain(plate);
}
const NOWHERE = { x: Number.POSITIVE_INFINITY, y: 0 };

/** Whether the speaker of a bubble is there. */
export const hasSpeaker = (plate: Node): boolean => stays.get(plate)?.speaker?.live ?? false;

// ---- while it is read ----------------------------------------------------------------------------

/** How fast a bubble glides: so many times the rest of its way in a second. */
const GLIDES = 9;

/** Takes a bubble along with its speaker. */
export function takeAlong(plate: Node, surroundings: Surroundings, seconds: number): void {
  const stay = stays.get(plate);
  if (!stay || plate.x !== stay.at.x || plate.y !== stay.at.y) return; // the level moves it by itself
  const { speaker, origin, from, lag } = stay;
  const { x, height } = levelBox();
  if (x !== stay.level.x || height !== stay.level.height) {
    place(plate, surroundings, stay.speakers); // the window has changed its size
    return;
  }
  const now = speaker?.live ? speaker.worldPosition : undefined;
  const far = now ? distance(now, from) : 0;
  const share = far > SWAY ? 1 - SWAY / far : 0;
  if (stay.isLively) pointAgain(plate);
  if (share === 0 && lag.x === 0 && lag.y === 0 && distance(plate.worldPosition, origin) < 1) return;
  const left = Math.max(0, 1 - seconds * GLIDES);
  stay.lag = Math.hypot(lag.x, lag.y) * left < 1 ? { x: 0, y: 0 } : { x: lag.x * left, y: lag.y * left };
  const by = now ? { x: (now.x - from.x) * share, y: (now.y - from.y) * share } : { x: 0, y: 0 };
  plate.worldPosition = { x: origin.x + by.x + stay.lag.x, y: origin.y + by.y + stay.lag.y };
  if (far > SWAY) {
    const paper = paperOf(plate);
    const { x, y } = broughtInside(paper, ceilingsOf(surroundings.overhead));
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
function pointAgain(plate: Node): void {
  const { speaker } = stays.get(plate) ?? {};
  const head = speaker && headOn(speaker);
  if (head) point(plate, head);
}

/** Writes the same text in the bubble of a second speaker, as long as `say` takes. */
export async function echo(
  surroundings: Surroundings,
  plate: Node,
  speaker: Node,
  text: string,
  say: () => Promise<void>,
): Promise<void> {
  const saying = say();
  write(plate, text);
  Object.assign(plate, { active: true, opacity: 255 });
  place(plate, surroundings, [speaker]);
  await saying;
  plate.active = false;
}

// ---- its tail ------------------------------------------------------------------------------------

/** How far the tail's root lies within the paper, and how long its picture is. */
const ROOT = 32;
const TAIL_LENGTH = 100;
const [SHORTEST, LONGEST] = [54, 340];

const within = (value: number, from: number, size: number) =>
  Math.max(from + Math.min(ROOT, size / 2), Math.min(value, from + size - Math.min(ROOT, size / 2)));
const rootOf = ({ x, y, width, height }: Box, mouth: Point): Point => ({
  x: within(mouth.x, x, width),
  y: within(mouth.y, y, height),
});

/** The end of a tail from this root: where it reaches the head, which is round. */
function tipOf(root: Point, { mouth, box }: Head): Point {
  const [across, high] = [box.width / 2 + 4, box.height / 2 + 4];
  const middle = middleOf(box);
  const [x, y] = [(mouth.x - middle.x) / across, (mouth.y - middle.y) / high];
  const [dx, dy] = [(root.x - mouth.x) / across, (root.y - mouth.y) / high];
  const [far, along, depth] = [dx * dx + dy * dy, x * dx + y * dy, 1 - x * x - y * y];
  const share = depth > 0 ? (Math.sqrt(along * along + far * depth) - along) / far : 0;
  return share < 1 ? { x: mouth.x + (root.x - mouth.x) * share, y: mouth.y + (root.y - mouth.y) * share } : root;
}

/** A tail may cover less than this of a face. */
const TOUCHES = 15;

/** Whether a tail runs across a face. */
function crosses(root: Point, mouth: Point, { x, y, width, height }: Box): boolean {
  let [from, to] = [0, 1];
  for (const [start, way, low, high] of [
    [mouth.x, root.x - mouth.x, x, x + width],
    [mouth.y, root.y - mouth.y, y, y + height],
  ] as const) {
    if (way === 0 && (start < low || start > high)) return false;
    if (way === 0) continue;
    const [one, other] = [(low - start) / way, (high - start) / way];
    from = Math.max(from, Math.min(one, other));
    to = Math.min(to, Math.max(one, other));
  }
  return (to - from) * distance(root, mouth) > TOUCHES;
}

/** The end of a bubble's tail on the screen. */
export const tailEnd = (plate: Node): Point =>
  plate.child('talkTail')?.toWorld({ x: 0, y: -TAIL_LENGTH }) ?? plate.worldPosition;

/** Turns the tail towards a head, and gives it the right length. */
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
