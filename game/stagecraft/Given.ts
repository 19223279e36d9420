// Puts a thing into the hand of the person who was given it. It stays there until he gets something else, or the scene shows by
// itself what became of it.

import { Component } from '../../engine/component.ts';
import type { Gift } from '../../engine/figure/shape.ts';
import { GIVEN, type Slot } from '../../engine/figure/slot.ts';
import { type Box, boxesMeet, boxHolds } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { Sprite } from '../../engine/sprite.ts';
import { SHADOW } from './Ground.ts';
import { isWorn } from './Likeness.ts';
import { seenAt } from './seenAt.ts';

/** The longer side of things in a hand, in the figure's own units. */
const [SMALLEST, LARGEST] = [80, 125];
/** Within so many seconds the scene shows what it has for it. Later only another thing in that hand takes its place. */
const SOON = 0.5;

/** A picture that can lie in a hand, and its box on the screen. */
interface Picture {
  readonly gift: Gift;
  readonly box: Box;
  /** Where it was held, as a share of the square that it fills. */
  readonly grip?: readonly [x: number, y: number];
}

const picturesOf = (figure: Skeleton): Picture[] =>
  slotsOf(figure).flatMap(slot => {
    const { shape: gift, bone } = slot;
    if (!gift?.region) return [];
    const { x = 0, y = 0, width = 0, height = 0 } = gift.file;
    const size = Math.max(width, height);
    const grip = bone.file.name.startsWith('held') ? ([0.5 - x / size, 0.5 + y / size] as const) : undefined;
    return { gift, box: figure.worldBoxOf(slot), ...(grip && { grip }) };
  });

/**
 * The picture that a thing shows in a hand: its largest one. None for things with words on them, which would be missing, and for
 * people.
 */
function pictureOf(thing: Node): Picture | undefined {
  const parts = thing.all().filter(node => node.live);
  if (parts.some(node => node.get(Label)?.text || (node.get(Skeleton) && !isWorn(node)))) return undefined;
  const pictures = parts.flatMap((node): Picture[] => {
    const [gift, figure] = [node.get(Sprite)?.frame, node.get(Skeleton)];
    if (gift) return [{ gift, box: node.worldBox() }];
    return figure ? picturesOf(figure) : [];
  });
  return pictures.toSorted(({ box: one }, { box: other }) => other.width * other.height - one.width * one.height)[0];
}

/** The person who gets a thing at this place: the place itself, or who is seen behind it. */
function receiverAt(place: Node, thing: Node, scene: Node): Node | undefined {
  if (place.get(Skeleton)) return place;
  const [first] = seenAt(scene, place.worldMiddle, thing);
  return first?.node.get(Skeleton) && first.node;
}

/** The pictures of the scene that lie on a person, or before him, without bubbles and shadows. */
const picturesOn = (who: Node, scene: Node) => {
  const box = who.worldBox();
  const talk = scene.all().filter(({ name }) => name === 'talk' || name === 'msg');
  const isThing = (node: Node) =>
    node.get(Sprite)?.frame && node.name !== SHADOW && !talk.some(one => node.isWithin(one));
  return scene.all().filter(node => node.live && isThing(node) && boxesMeet(node.worldBox(), box));
};
const slotsOf = (figure: Skeleton) =>
  (figure.pose()?.slots ?? []).filter(slot => !slot.isFace && slot.name !== GIVEN && figure.alphaOf(slot) > 0);

/** Whether another part of the figure is where the given thing is. */
function isInHand(figure: Skeleton, slot: Slot): boolean {
  const { x, y, width, height } = figure.worldBoxOf(slot);
  const given = figure.pose()!.slots.find(({ name, shape }) => name === GIVEN && shape);
  return given !== undefined && boxHolds(figure.worldBoxOf(given), { x: x + width / 2, y: y + height / 2 });
}

/** Takes the thing out of the hand when the scene shows something else for it. */
class Keeping extends Component {
  scene!: Node;
  /** The parts of his figure, and the pictures on him, that were seen when he got it. */
  before!: ReadonlySet<string>;
  on!: ReadonlySet<Node>;
  #seconds = 0;

  override lateUpdate(seconds: number): void {
    this.#seconds += seconds;
    const figure = this.node.get(Skeleton)!;
    if (figure.shownAlpha(GIVEN) === 0) return; // a revive may bring it back
    const shown = slotsOf(figure);
    const more = shown.filter(({ name }) => !this.before.has(name));
    const isOver =
      this.#seconds < SOON
        ? more.length > 0 || picturesOn(this.node, this.scene).some(node => !this.on.has(node))
        : more.some(slot => isInHand(figure, slot));
    if (isOver) figure.setSlot(GIVEN, 0);
    else if (this.#seconds > SOON)
      this.before = new Set(shown.flatMap(({ name }) => (this.before.has(name) ? name : [])));
  }
}

/** Gives a thing to the person at a place. He lays down what he holds, and if `isKept` holds the thing instead, by its `grip`. */
export function give(
  thing: Node,
  place: Node,
  scene: Node,
  isKept: boolean,
  grip?: readonly [x: number, y: number],
): void {
  const who = receiverAt(place, thing, scene);
  const figure = who?.get(Skeleton);
  if (!who || !figure?.slots.includes(GIVEN)) return;
  const picture = isKept ? pictureOf(thing) : undefined;
  figure.setSlot(GIVEN, picture ? 1 : 0);
  if (!picture) return;
  const old = who.get(Keeping);
  if (old) who.remove(old);
  const [a, b] = who.worldMatrix;
  const size = Math.max(picture.box.width, picture.box.height) / Math.hypot(a, b);
  figure.hang(GIVEN, picture.gift, Math.min(LARGEST, Math.max(SMALLEST, size)), picture.grip ?? grip);
  const before = new Set(slotsOf(figure).map(({ name }) => name));
  who.put(new Keeping(), { scene, before, on: new Set(picturesOn(who, scene)) });
}
