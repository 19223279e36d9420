// What the hand holds: it is seen above everything but signs, and looks as it did where it was taken.

import type { Slot } from '../../engine/figure/slot.ts';
import { inverse, type Matrix, middleOf, type Point, times, union } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import { Mask } from '../../engine/mask.ts';
import { Node } from '../../engine/node.ts';
import { copy } from '../../engine/prefab.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { Sprite } from '../../engine/sprite.ts';
import { Likeness } from './Likeness.ts';
import { isPicture, isSeen } from './shapes.ts';
import { isBubble } from './sights.ts';
import { Voice } from './Voice.ts';

/** Whether the scene draws the thing, by itself or on somebody, and it is only a place there. */
export const isDrawnByScene = (thing: Node): boolean =>
  thing.children.every(child => child.get(Likeness) || !child.all().some(isPicture)) && !isPicture(thing);

/** The lowest of the signs that lie over the hand. */
function signsOver(thing: Node): Node | undefined {
  for (let node = thing.parent; node; node = node.parent) {
    const talk = node.child('talk');
    if (talk) return talk;
  }
  return undefined;
}

/** Shows a thing above everything but signs, wherever it lies. Its place in the scene stays. */
export function raise(thing: Node): void {
  thing.drawnUnder = signsOver(thing);
}
/** The thing is seen in its place again. */
export function lower(thing: Node): void {
  thing.drawnUnder = undefined;
}

/** A thing may look different in the hand ("sp", "show") and where it lies ("hide"). */
function dress(thing: Node, isHeld: boolean): void {
  for (const look of thing.children) {
    if (look.name === 'sp' || look.name === 'show') look.active = isHeld;
    else if (look.name === 'hide') look.active = !isHeld;
  }
}

/** What is in the hand now, or flies home. */
export const heldIn = (scene: Node): Node | undefined => scene.all().find(({ drawnUnder }) => drawnUnder);

/** Whether another picture shows it in the hand than where it lay. */
export const looksOtherwise = (held: Node): boolean =>
  held.children.some(look => look.get(Likeness) || (look.name === 'sp' && look.active));

/**
 * Takes a thing into the hand. `lifted` lets the scene hide its own picture of it: where the thing has none, what has gone from the
 * scene is what the hand holds, as large as it was, as it was worn, and with all that people have been given since. `home` is where
 * the thing lay.
 */
export function takeUp(thing: Node, home: Point, lifted: () => void): void {
  raise(thing);
  dress(thing, true);
  const scene = isSeen(thing) ? undefined : signsOver(thing)?.parent;
  const before: Before = new Map(scene?.allLive().map(node => [node, lookOf(node)]));
  lifted();
  const [a, b, c, d] = thing.matrix;
  const place = inverse(times(thing.parent!.worldMatrix, [a, b, c, d, home.x, home.y]));
  for (const node of before.keys()) {
    const likeness = node.live
      ? partsGoneFrom(node, before)
      : node.parent?.live && !isBubble(node) && twinOf(node, before);
    if (!likeness) continue;
    likeness.put(new Likeness(), { isWorn: node.live });
    lay(likeness, times(place, node.worldMatrix));
    thing.add(likeness);
  }
}

/** The thing is out of the hand, and looks as it did before. */
export function layDown(thing: Node): void {
  dress(thing, false);
  for (const look of thing.children) if (look.get(Likeness)) look.destroy();
}

const seenOn = (figure: Skeleton) =>
  (figure.pose()?.slots ?? []).filter(slot => !slot.isFace && figure.alphaOf(slot) > 0);
const partsOf = (figure: Skeleton): ReadonlySet<string> => new Set(seenOn(figure).map(({ name }) => name));

/** How somebody looks, and the parts of him that are seen. */
function lookOf(node: Node) {
  const figure = node.get(Skeleton);
  return figure && { moment: figure.moment, parts: partsOf(figure) };
}
/** All that was seen in the scene. */
type Before = ReadonlyMap<Node, ReturnType<typeof lookOf>>;

/** What a copy needs to be seen, and to speak. */
const LOOKS = [Sprite, Skeleton, Label, Mask, Voice];

/** A copy of what has gone with everything in it. People go on with what they do. */
function twinOf(node: Node, before: Before): Node {
  const twin = copy(node);
  const originals = node.all().filter(({ valid }) => valid);
  for (const [i, part] of twin.all().entries()) {
    const look = before.get(originals[i]!);
    if (look) part.get(Skeleton)!.moment = look.moment;
    for (const one of [...part.components]) if (!LOOKS.some(kind => one instanceof kind)) part.remove(one);
  }
  twin.active = true;
  return twin;
}

/** What somebody has lost does nothing for the cues that are meant for him. */
class Lost extends Skeleton {
  override speed = 0;
  override get slots(): string[] {
    return [];
  }
  override get animations(): string[] {
    return [];
  }
}

/** A still copy of what somebody no longer wears or holds, though he is there. */
function partsGoneFrom(node: Node, before: Before): Node | undefined {
  const look = before.get(node);
  if (!look) return undefined;
  const figure = node.get(Skeleton)!;
  const left = partsOf(figure);
  const gone = [...look.parts].filter(part => !left.has(part));
  if (gone.length === 0) return undefined;
  const twin = new Node();
  const likeness = twin.put(new Lost());
  likeness.moment = look.moment;
  for (const part of figure.slots) if (!gone.includes(part)) likeness.setSlot(part, 0);
  const seen = leaveFingers(seenOn(likeness));
  const { x, y } = middleOf(seen.map(slot => likeness.worldBoxOf(slot)).reduce(union));
  return Object.assign(twin, { width: 1, height: 1, anchorX: -x, anchorY: -y }); // where it is dropped tells the thing's own box
}

/** The fingers before a thing in somebody's hand are drawn with it, and stay with him. */
function leaveFingers(parts: readonly Slot[]): readonly Slot[] {
  const held = parts.filter(({ bone }) => bone.file.name.startsWith('held'));
  if (held.length === 0) return parts;
  for (const slot of parts) {
    if (held.includes(slot)) continue;
    slot.resting = undefined;
    slot.rest();
  }
  return held;
}

function lay(node: Node, [a, b, c, d, x, y]: Matrix): void {
  const scaleX = Math.hypot(a, b);
  const angle = (Math.atan2(b, a) * 180) / Math.PI;
  Object.assign(node, { x, y, angle, scaleX, scaleY: (a * d - b * c) / scaleX });
}
