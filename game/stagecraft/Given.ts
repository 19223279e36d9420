// What somebody was given stays in his hand, the same picture as on its card, until he gets something else or the scene
// shows by itself what became of it.

import { Component } from '../../engine/component.ts';
import { GIVEN, type Slot } from '../../engine/figure/slot.ts';
import { boxesMeet, boxHolds } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { Sprite } from '../../engine/sprite.ts';
import { isPicture } from './shapes.ts';

/** So large are things in a hand, in the figure's own units. */
const [SMALLEST, LARGEST] = [80, 125];
/** Within so many seconds the scene shows what it has for it. Later only another thing in that hand takes its place. */
const SOON = 0.5;

/** The thing's own picture. What is written on it would be missing, and nobody holds whoever was carried to him. */
function pictureOf(thing: Node): Node | undefined {
  const parts = thing.all().filter(node => node.live);
  if (parts.some(node => node.get(Label)?.text || node.get(Skeleton))) return undefined;
  const pictures = parts.filter(node => node.get(Sprite)?.frame);
  return pictures.toSorted((one, other) => other.width * other.height - one.width * one.height)[0];
}

/** Who stands there: the place itself, or whoever is drawn behind it, unless a thing is before him. */
function personAt(place: Node, thing: Node, scene: Node): Node | undefined {
  if (place.get(Skeleton)) return place;
  const middle = place.worldMiddle;
  const isSeen = (node: Node) => node.live && isPicture(node) && !node.isWithin(thing) && node.holds(middle);
  const first = scene.all().findLast(isSeen);
  return first?.get(Skeleton) && first;
}

/** Things of the scene that lie on him, or before him. What is said isn't one of them. */
const picturesOn = (who: Node, scene: Node) => {
  const box = who.worldBox();
  const talk = scene.all().filter(({ name }) => name === 'talk' || name === 'msg');
  const isThing = (node: Node) =>
    node.get(Sprite)?.frame && node.name !== 'groundShadow' && !talk.some(one => node.isWithin(one));
  return scene.all().filter(node => node.live && isThing(node) && boxesMeet(node.worldBox(), box));
};
const slotsOf = (figure: Skeleton) =>
  (figure.pose()?.slots ?? []).filter(slot => !slot.isFace && slot.name !== GIVEN && figure.alphaOf(slot) > 0);

/** Another thing is where the given one is. */
function isInHand(figure: Skeleton, slot: Slot): boolean {
  const { x, y, width, height } = figure.worldBoxOf(slot);
  const given = figure.pose()!.slots.find(({ name, shape }) => name === GIVEN && shape);
  return given !== undefined && boxHolds(figure.worldBoxOf(given), { x: x + width / 2, y: y + height / 2 });
}

/** Looks whether he shows something else for it. */
class Keeping extends Component {
  scene!: Node;
  /** What is seen of him, and on him, when he gets it. */
  before!: ReadonlySet<string>;
  on!: ReadonlySet<Node>;
  #seconds = 0;

  override lateUpdate(seconds: number): void {
    this.#seconds += seconds;
    const figure = this.node.get(Skeleton)!;
    const more = slotsOf(figure).filter(({ name }) => !this.before.has(name));
    const isOver =
      this.#seconds < SOON
        ? more.length > 0 || picturesOn(this.node, this.scene).some(node => !this.on.has(node))
        : more.some(slot => isInHand(figure, slot));
    if (!isOver) return;
    figure.setSlot(GIVEN, 0);
    this.node.remove(this);
  }
}

/**
 * Whoever stands at that place lays down what he holds, and keeps the thing instead, by its `grip`, or only has something done
 * with it.
 */
export function give(
  thing: Node,
  place: Node,
  scene: Node,
  isKept: boolean,
  grip?: readonly [x: number, y: number],
): void {
  const who = personAt(place, thing, scene);
  const figure = who?.get(Skeleton);
  if (!who || !figure?.slots.includes(GIVEN)) return;
  const old = who.get(Keeping);
  if (old) who.remove(old);
  const picture = isKept ? pictureOf(thing) : undefined;
  figure.setSlot(GIVEN, picture ? 1 : 0);
  if (!picture) return;
  const [a, b] = who.worldMatrix;
  const size = Math.max(picture.worldBox().width, picture.worldBox().height) / Math.hypot(a, b);
  figure.hang(GIVEN, picture.get(Sprite)!.frame!, Math.min(LARGEST, Math.max(SMALLEST, size)), grip);
  const before = new Set(slotsOf(figure).map(({ name }) => name));
  who.put(new Keeping(), { scene, before, on: new Set(picturesOn(who, scene)) });
}
