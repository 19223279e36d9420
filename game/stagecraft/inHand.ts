// What the hand holds: it is seen above everything but signs, and looks as it did where it was taken.

import type { Slot } from '../../engine/figure/slot.ts';
import { inverse, type Matrix, type Point, times, union } from '../../engine/geometry.ts';
import { Node } from '../../engine/node.ts';
import { copy } from '../../engine/prefab.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { NodeAnimation } from '../common/component/NodeAnimation.ts';
import { isSeen } from './shapes.ts';
import { isBubble } from './sights.ts';

/** A picture of what the scene itself has shown of the thing. */
const LIKENESS = 'inHand';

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

/**
 * Takes a thing into the hand. `lifted` lets the scene hide its own picture of it: where the thing has none, what has gone from the
 * scene is what the hand holds, as large as it was, as it was worn, and with all that people have been given since. `home` is where
 * the thing lay.
 */
export function takeUp(thing: Node, home: Point, lifted: () => void): void {
  raise(thing);
  dress(thing, true);
  const scene = isSeen(thing) ? undefined : signsOver(thing)?.parent;
  const looks = scene ? looksIn(scene) : [];
  lifted();
  const [a, b, c, d] = thing.matrix;
  const place = inverse(times(thing.parent!.worldMatrix, [a, b, c, d, home.x, home.y]));
  for (const look of looks) {
    const likeness = likenessOf(look);
    if (!likeness) continue;
    likeness.name = LIKENESS;
    lay(likeness, times(place, look.node.worldMatrix));
    thing.add(likeness);
  }
}

/** The thing is out of the hand, and looks as it did before. */
export function layDown(thing: Node): void {
  lower(thing);
  dress(thing, false);
  for (const look of thing.children) if (look.name === LIKENESS) look.destroy();
}

/** What was seen of a node, and all that a figure had been told to show and to hide. */
interface Look {
  readonly node: Node;
  readonly parts: readonly string[];
  readonly told: ReadonlyMap<string, number>;
}
const looksIn = (scene: Node): Look[] =>
  scene.allLive().map(node => {
    const figure = node.get(Skeleton);
    const slots = figure?.pose()?.slots.filter(slot => !slot.isFace && figure.alphaOf(slot) > 0) ?? [];
    return { node, parts: [...new Set(slots.map(({ name }) => name))], told: figure?.look ?? new Map() };
  });

/** A copy of what has just gone: a node with all that is in it, or parts of somebody who is still there. */
function likenessOf({ node, parts, told }: Look): Node | undefined {
  if (!node.live) return node.parent?.live && !isBubble(node) ? twinOf(node) : undefined;
  const figure = node.get(Skeleton);
  const gone = parts.filter(part => figure!.slotAlpha(part) === 0);
  if (gone.length === 0) return undefined;
  const twin = new Node();
  const likeness = twin.put(new Skeleton(), { speed: 0 });
  likeness.imitate(figure!);
  const hidden = figure!.slots.map(part => [part, 0] as const);
  likeness.look = new Map([...hidden, ...gone.map(part => [part, told.get(part) ?? 1] as const)]);
  const shown = leaveFingers(likeness.pose()!.slots.filter(slot => likeness.alphaOf(slot) > 0));
  const { x, y, width, height } = shown.map(slot => likeness.worldBoxOf(slot)).reduce(union);
  return Object.assign(twin, { width, height, anchorX: -x / width, anchorY: -y / height });
}

/** The fingers before a thing in somebody's hand are drawn with it, and stay with him. */
function leaveFingers(parts: readonly Slot[]): readonly Slot[] {
  const isOn = (bone: string) => (slot: Slot) => slot.bone.file.name.startsWith(bone);
  if (!parts.some(isOn('held'))) return parts;
  for (const slot of parts.filter(isOn('hand'))) {
    slot.resting = undefined;
    slot.rest();
  }
  return parts.filter(({ shape }) => shape);
}

/** People go on with what they do. */
function twinOf(node: Node): Node {
  const twin = copy(node);
  const originals = node.all().filter(({ valid }) => valid);
  for (const [i, part] of twin.all().entries()) {
    const original = originals[i]!.get(Skeleton);
    if (original) part.get(Skeleton)!.imitate(original);
    for (const life of part.getAll(NodeAnimation)) life.enabled = false;
  }
  twin.active = true;
  return twin;
}

function lay(node: Node, [a, b, c, d, x, y]: Matrix): void {
  const scaleX = Math.hypot(a, b);
  const angle = (Math.atan2(b, a) * 180) / Math.PI;
  Object.assign(node, { x, y, angle, scaleX, scaleY: (a * d - b * c) / scaleX });
}
