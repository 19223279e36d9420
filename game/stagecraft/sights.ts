// Finds faces, heads, counters, clocks, words and things to touch on the screen, so that no bubble covers them.

import { type Box, boxesMeet, boxHolds, boxUnder, type Point, times, union } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import { Mask } from '../../engine/mask.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { Sprite } from '../../engine/sprite.ts';
import { advance } from '../../engine/text.ts';
import { TOUCH_KINDS } from '../../engine/touch.ts';
import { insideLevel, levelBox } from '../common/window.ts';
import { Countdown } from './Countdown.ts';
import { Counter } from './Counter.ts';
import { Ground } from './Ground.ts';
import { Hearts } from './Hearts.ts';
import { hasHead, seenAt } from './seenAt.ts';

/** A face, a head, or a counter or clock that is seen. */
export interface Sight {
  /** A "head" is one without a face: it is seen from behind. */
  readonly kind: 'face' | 'head' | 'count';
  readonly node: Node;
  /** On the screen. */
  readonly box: Box;
  /** A small face in a crowd, which nobody misses for the length of a line. */
  readonly isOneOfMany?: boolean;
}

/** Smaller faces belong to poses that the figure isn't in. */
const SMALLEST = 12;

/** The face of a figure, from brow to chin. None when it is seen from behind. */
export function faceOf(figure: Skeleton): Box | undefined {
  for (const slot of figure.pose()?.slots ?? []) {
    if (!slot.isFace || figure.alphaOf(slot) === 0) continue;
    const box = figure.worldBoxOf(slot);
    if (box.width >= SMALLEST) return box;
  }
  return undefined;
}

/** From the neck to the top of the head, in the figure's own units. */
const HEAD = { width: 110, height: 130 } as const;

/** The head of a figure without its hair, whether its face is seen or not. */
export function headOf(figure: Skeleton): Box | undefined {
  for (const { isHead, a, b, c, d, worldX, worldY } of figure.pose()?.bones ?? []) {
    if (!isHead) continue;
    const place = times(figure.node.worldMatrix, [a, b, c, d, worldX, worldY]);
    const box = boxUnder(place, { x: -HEAD.width / 2, y: 0, ...HEAD });
    if (box.width >= SMALLEST) return box;
  }
  return undefined;
}

/** The head of somebody who speaks, on the screen. */
export interface Head {
  readonly mouth: Point;
  readonly box: Box;
}
/** Things that are larger don't speak as a whole. */
const LARGEST_SPEAKER = 420;

/** A person at the edge of the level is seen when so much of his head is. */
const PEEPS = 0.3;

/** The head of the person who is seen in a node. A thing that speaks is its own head. */
export function headOn(speaker: Node): Head | undefined {
  const head = headIn(speaker);
  const level = levelBox();
  if (!head || boxHolds(level, head.mouth)) return head;
  const mouth = { x: insideLevel(head.mouth).x, y: head.mouth.y };
  return boxHolds(level, mouth) && shareUnder(head.box, level) >= PEEPS ? { ...head, mouth } : undefined;
}
function headIn(speaker: Node): Head | undefined {
  if (!speaker.live || speaker.opacity === 0) return undefined;
  let box: Box | undefined;
  for (const node of speaker.all()) {
    const figure = node.live && node.opacity > 0 ? node.get(Skeleton) : undefined; // he may still be fading in
    const [face, head] = figure ? [faceOf(figure), headOf(figure)] : [];
    if (face) {
      const mouth = { x: face.x + face.width / 2, y: face.y + face.height * 0.2 };
      return { mouth, box: head ? withHair(figure!, union(face, head)) : { ...face, height: face.height * 1.4 } };
    }
    box ??= head;
  }
  box ??= headOfPicture(boxOfFigure(speaker) ?? speaker.worldBox());
  if (box.width > LARGEST_SPEAKER) return undefined;
  return { mouth: { x: box.x + box.width / 2, y: box.y + box.height * 0.4 }, box };
}

/** A picture that is so much higher than wide is a person who stands. His head is such a part of it. */
const STANDS = { ratio: 1.5, head: [0.6, 0.3] } as const;
function headOfPicture(box: Box): Box {
  if (box.height < STANDS.ratio * box.width) return box;
  const [width, height] = [box.width * STANDS.head[0], box.height * STANDS.head[1]];
  return { x: box.x + (box.width - width) / 2, y: box.y + box.height - height, width, height };
}

/** The head of a person who stands and is only a picture. */
export function headOfStanding(picture: Node): Box | undefined {
  const box = picture.live && picture.opacity >= HALF_SEEN ? picture.worldBox() : undefined;
  return box && box.height >= STANDS.ratio * box.width ? headOfPicture(box) : undefined;
}

/** The box around all that a figure shows now. */
function boxOfFigure(thing: Node): Box | undefined {
  const figure = thing.get(Skeleton);
  const shown = figure?.pose()?.slots.filter(slot => slot.shape && figure.alphaOf(slot) > 0) ?? [];
  return shown.length > 0 ? shown.map(slot => figure!.worldBoxOf(slot)).reduce(union) : undefined;
}

/** The box of a head, made as high as its hair or hat. */
function withHair(figure: Skeleton, head: Box): Box {
  const top = Math.max(
    ...slotsOnHead(figure).map(box => (shareUnder(box, head) < HALF_ON_HEAD ? 0 : box.y + box.height)),
  );
  return { ...head, height: Math.max(head.height, top - head.y) };
}

/** The whole head of a figure, with hair and hat. */
export function wholeHeadOf(figure: Skeleton): Box | undefined {
  const parts = slotsOnHead(figure).filter(({ width }) => width > 0 && width <= LARGEST_THING); // ears may be longer
  return parts.length > 0 ? parts.reduce(union) : undefined;
}

/** The boxes of all that is drawn on a head. */
const slotsOnHead = (figure: Skeleton): Box[] =>
  (figure.pose()?.slots ?? [])
    .filter(slot => slot.shape && slot.bone.isHead && figure.alphaOf(slot) > 0)
    .map(slot => figure.worldBoxOf(slot));

/** The part of the screen where what is in a node can be seen: that of a scrolling list has an end. */
const windowOf = (node: Node, around: Box): Box => {
  const mask = node.get(Mask);
  return mask && !mask.inverted ? boxUnder(node.worldMatrix, node.box) : around;
};

const ALL = 0.99;
/** Removes all that is hidden behind this place, as behind that of an opening page. */
function leaveHidden<T extends { readonly box: Box }>(seen: T[], place: Node): void {
  if (!place.get(Ground) || place.opacity < 255) return;
  for (let node = place.parent; node; node = node.parent) if (node.get(Mask)) return;
  const cover = boxUnder(place.worldMatrix, place.box);
  seen.splice(0, seen.length, ...seen.filter(({ box }) => shareUnder(box, cover) < ALL));
}

/** Larger things are the ground, or a whole person. */
const LARGEST_THING = 260;
/** Hats and the like are looked for within this distance around the head. */
const AROUND = 90;
/** A picture of which more than this share lies on the head is hair, or a face. */
const HALF_ON_HEAD = 0.5;
/** Groups that are less clear than that are on their way in or out: a wall that has been reached. */
const CLEAR = 230;
const isThere = (node: Node, leastSeen = HALF_SEEN) =>
  node.active &&
  node.valid &&
  node.opacity >= (node.get(Sprite) || node.get(Skeleton) ? leastSeen : CLEAR) &&
  !isBubble(node);
const isThing = ({ width, height }: Box) => width > 0 && width <= LARGEST_THING && height <= LARGEST_THING;

interface Thing {
  readonly node: Node;
  readonly box: Box;
}

/** All that can be touched now, and these places. People are left out, as their faces count. */
export function thingsToTouch(scene: Node, places: readonly Node[] = []): Thing[] {
  const things: Thing[] = [];
  const look = (node: Node, around: Box) => {
    if (!isThere(node, 1)) return;
    leaveHidden(things, node);
    if (!node.get(Skeleton) && (places.includes(node) || TOUCH_KINDS.some(kind => node.hears(kind)))) {
      const box = boxUnder(node.worldMatrix, node.box);
      if (isThing(box) && boxesMeet(box, around)) things.push({ node, box });
    }
    const view = windowOf(node, around);
    for (const child of node.children) look(child, view);
  };
  look(scene, levelBox());
  return things;
}

/** Pictures around a head, such as a hat that somebody was given, and flowers in the hair. */
export function picturesAround(head: Box, scene: Node): Box[] {
  const pictures: { readonly box: Box }[] = [];
  const { x, y, width, height } = head;
  const near = { x: x - AROUND, y, width: width + 2 * AROUND, height: height + AROUND };
  const take = (box: Box) => {
    if (isThing(box) && boxesMeet(box, near) && shareUnder(box, head) < HALF_ON_HEAD) pictures.push({ box });
  };
  const look = (node: Node) => {
    if (!isThere(node)) return;
    leaveHidden(pictures, node);
    const figure = node.get(Skeleton);
    if (figure) slotsOnHead(figure).forEach(take);
    if (node.get(Sprite)?.frame) take(boxUnder(node.worldMatrix, node.box));
    for (const child of node.children) look(child);
  };
  look(scene);
  return pictures.map(({ box }) => box);
}

/** Whether a node is a talk bubble, or the message box. */
export const isBubble = ({ name, parent }: Node) => name === 'msg' || parent?.name === 'talk';

/** The boxes of all words in the scene. */
export function wordsIn(scene: Node): Box[] {
  const words: { readonly box: Box }[] = [];
  const look = (node: Node, around: Box) => {
    if (!isThere(node)) return;
    leaveHidden(words, node);
    const label = node.get(Label);
    const box = label?.text ? boxOfWords(label) : undefined;
    if (box && box.width > 0 && boxesMeet(box, around)) words.push({ box });
    const view = windowOf(node, around);
    for (const child of node.children) look(child, view);
  };
  look(scene, levelBox());
  return words.map(({ box }) => box);
}

/** A touch where nothing is seen counts for so much around the finger. */
const FINGER = 45;

/** The box of the thing where the last finger was. */
export function touchedThing(scene: Node, at: Point): Box {
  const boxes = seenAt(scene, at).flatMap(({ node }) => (node.get(Sprite) ? boxUnder(node.worldMatrix, node.box) : []));
  return boxes.find(isThing) ?? { x: at.x - FINGER, y: at.y - FINGER, width: 2 * FINGER, height: 2 * FINGER };
}

/** The box around the letters of a label, which may fill only a part of their node. */
export function boxOfWords({ lines, shownSize, node, align }: Label): Box {
  const { x, y, width, height } = node.box;
  const longest = Math.max(0, ...lines.map(line => advance(line))) * shownSize;
  const high = lines.length * shownSize;
  const left = { left: 0, center: 0.5, right: 1 }[align] * (width - longest);
  return boxUnder(node.worldMatrix, { x: x + left, y: y + (height - high) / 2, width: longest, height: high });
}

const CLOCK = { x: -65, y: -16, width: 130, height: 32 } as const;

function countOn(node: Node): Box | undefined {
  if (!node.get(Countdown) && !node.get(Counter) && !node.get(Hearts)) return undefined;
  const label = node.get(Label);
  if (node.get(Countdown) && !label?.text) return boxUnder(node.worldMatrix, CLOCK); // it comes as soon as the play begins
  const box = label ? boxOfWords(label) : node.worldBox();
  return box.width > 0 ? box : undefined;
}

const HALF_SEEN = 128;
/** So many faces are a crowd. Those narrower than that are small in it. */
const [CROWD, SMALL] = [8, 55];

/** All faces, heads, counters and clocks that are seen in a scene. `leastSeen` is the least opacity. */
export function sightsIn(scene: Node, leastSeen = HALF_SEEN): Sight[] {
  const level = levelBox();
  const sights: Sight[] = [];
  const look = (node: Node) => {
    if (!node.valid || ((!node.active || node.opacity < leastSeen) && !node.get(Countdown))) return;
    leaveHidden(sights, node);
    const figure = node.get(Skeleton);
    const face = figure && faceOf(figure);
    const box = face ?? (figure ? headOf(figure) : countOn(node));
    if (box && boxesMeet(box, level)) sights.push({ kind: face ? 'face' : figure ? 'head' : 'count', node, box });
    for (const child of node.children) look(child);
  };
  look(scene);
  const isCrowd = sights.filter(({ kind }) => kind === 'face').length >= CROWD;
  return sights.map(sight => ({ ...sight, isOneOfMany: isCrowd && sight.kind === 'face' && sight.box.width < SMALL }));
}

/** The share of the first box that lies under the second. */
export function shareUnder(box: Box, cover: Box): number {
  const width = Math.min(box.x + box.width, cover.x + cover.width) - Math.max(box.x, cover.x);
  const height = Math.min(box.y + box.height, cover.y + cover.height) - Math.max(box.y, cover.y);
  return width > 0 && height > 0 ? (width * height) / (box.width * box.height) : 0;
}

/** Figures that stand nearer than this are neither at the left nor at the right. */
const BESIDE = 50;

/** How far from where a person stood his head lies when he has fallen over, in the figure's own units. */
const LYING = 300;

/** Whether a person who falls this way would lie beyond the edge of the level, and has more room at his other side. */
export function fallsOut(node: Node, way: number): boolean {
  const { x } = node.worldPosition;
  const head = way * node.worldMatrix[0] * LYING;
  const beyond = (place: number) => Math.abs(place - insideLevel({ x: place, y: 0 }).x);
  return beyond(x + head) > beyond(x - head);
}

/** Whether a node shows a person or an animal, and no thing. */
export const isSomebody = (thing: Node): boolean =>
  thing.all().some(node => {
    const figure = node.live ? node.get(Skeleton) : undefined;
    return figure !== undefined && hasHead(figure);
  });

/** Whether others are only behind a person's back. `way` is where he looks: 1 to the right of his own picture, -1 to the left. */
export function everybodyIsBehind(node: Node, way: number): boolean {
  let scene = node;
  while (scene.parent && scene.name !== 'game') scene = scene.parent;
  const own = node.worldPosition.x;
  const level = levelBox();
  const side = way * Math.sign(node.worldMatrix[0]);
  const others = scene.all().flatMap(other => {
    const figure = other.live && other !== node && other.opacity >= HALF_SEEN ? other.get(Skeleton) : undefined;
    const { x } = other.worldPosition;
    return figure && hasHead(figure) && x > level.x && x < level.x + level.width ? [(x - own) * side] : [];
  });
  return others.some(away => away < -BESIDE) && !others.some(away => away > BESIDE);
}
