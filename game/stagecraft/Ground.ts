// The floor of a place: whoever stands on it has a soft shadow there, and takes it along. It lies under all other things,
// so that none is seen on cards and shelves.

import { Component } from '../../engine/component.ts';
import { apply, type Matrix, type Point } from '../../engine/geometry.ts';
import { Mask } from '../../engine/mask.ts';
import type { Node } from '../../engine/node.ts';
import { copy } from '../../engine/prefab.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { Sprite } from '../../engine/sprite.ts';
import { Foot } from './Foot.ts';

const SHADOW = 'groundShadow';
/** Seconds between two looks at who is there. */
const LOOK_ROUND = 0.5;
/** Seconds between two looks at somebody's feet. */
const STEP = 0.1;
/** What is so high above somebody's feet is in his hands. */
const LIFTED = 40;
/** What is so little higher than the lowest foot touches the ground as well. */
const TOUCH = 16;
/** Who jumps higher has no shadow any more. */
const HIGHEST = 120;
/** So far beside a table's height something may stand on it. */
const BESIDE = 14;
/** How far a shadow reaches beyond the feet. */
const MARGIN = 14;
/** The share of a small thing's width, on each side, that touches the ground. */
const LYING = 0.4;

/** Where something touches the ground, and how far above it is, in its own units. */
type Contact = readonly [left: number, right: number, y: number, above: number];

const corners: number[] = [];

/** The feet of who stands, the whole length of who lies. Limbs of poses that he isn't in have no size. */
function feetOf(figure: Skeleton): Contact | undefined {
  const pose = figure.pose();
  const parts: (readonly [left: number, right: number, low: number])[] = [];
  for (const slot of pose?.slots ?? []) {
    if (slot.shape?.kind !== 'picture' || figure.alphaOf(slot) === 0) continue;
    pose!.corners(slot, corners);
    let [left, right, low] = [corners[0]!, corners[0]!, corners[1]!];
    for (let i = 2; i < corners.length; i += 2) {
      left = Math.min(left, corners[i]!);
      right = Math.max(right, corners[i]!);
      low = Math.min(low, corners[i + 1]!);
    }
    if (right - left > 1) parts.push([left, right, low]);
  }
  const low = Math.min(...parts.map(part => part[2]));
  if (low > HIGHEST) return undefined;
  const feet = parts.filter(part => part[2] < low + TOUCH);
  const [left, right] = [Math.min(...feet.map(foot => foot[0])), Math.max(...feet.map(foot => foot[1]))];
  return [Math.round(left), Math.round(right), 0, Math.max(0, Math.round(low))];
}

function contactOf(who: Node): Contact | undefined {
  const foot = who.get(Foot);
  if (!foot) return feetOf(who.get(Skeleton)!);
  const { width, y } = who.box;
  const [left, right] = foot.reach ?? [-LYING * width, LYING * width];
  return foot.isHome ? [left, right, y, 0] : undefined;
}

const isSame = (one: Contact | undefined, other: Contact | undefined) =>
  one === other || (one !== undefined && other !== undefined && one.every((n, i) => n === other[i]));

const shownShare = (node: Node | undefined): number => (node ? (node.opacity / 255) * shownShare(node.parent) : 1);

/** Somebody or something on the ground, and where that was when it was last looked at. */
interface Cast {
  readonly shadow: Node;
  contact?: Contact | undefined;
  /** Where he and the place were. */
  at?: Matrix | undefined;
  on?: Matrix;
  shown?: number;
}

export class Ground extends Component {
  /** How high in the picture the floor ends. */
  floor = 0;
  /** Where it is cut open, and things float in water or lie in the soil: from one height down to the other. */
  below: readonly [from: number, to: number] | undefined = undefined;
  /** What things stand on besides: from, to, how high. */
  tops: readonly (readonly [number, number, number])[] = [];
  readonly #casts = new Map<Node, Cast>();
  #untilLook = 0;
  #untilStep = 0;

  /** A copy of a place makes its own shadows. */
  override start(): void {
    for (const old of this.node.children.filter(({ name }) => name === SHADOW).slice(1)) old.destroy();
  }

  override lateUpdate(seconds: number): void {
    this.#untilLook -= seconds;
    this.#untilStep -= seconds;
    if (this.#untilLook <= 0) this.#lookRound();
    const isStep = this.#untilStep <= 0;
    if (isStep) this.#untilStep = STEP;
    for (const [who, cast] of this.#casts) this.#lay(who, cast, isStep);
  }

  /** A window shows only a part of him, and not where he stands. */
  #isBehindWindow(who: Node): boolean {
    const window = who.closest(Mask)?.node;
    return window !== undefined && !this.node.isWithin(window);
  }

  #lookRound(): void {
    const pattern = this.node.child(SHADOW);
    if (!pattern?.get(Sprite)?.frame) return; // it is on its way
    this.#untilLook = LOOK_ROUND;
    for (const [who, cast] of this.#casts) {
      cast.at = undefined; // a revive may have brought back an earlier picture
      if (who.valid && cast.shadow.valid) continue;
      if (cast.shadow.valid) cast.shadow.destroy();
      this.#casts.delete(who);
    }
    let scene = this.node;
    while (scene.parent && scene.name !== 'game') scene = scene.parent;
    const all = scene.all();
    let people: Node[] | undefined;
    const isHeld = (thing: Node) => {
      people ??= all.filter(node => node.live && node.get(Skeleton));
      const { x, y, width } = thing.worldBox();
      return people.some(who => who.holds({ x: x + width / 2, y }) && y > who.worldPosition.y + LIFTED);
    };
    // Whoever was painted before stands on a place that this one covers.
    for (const who of all.slice(all.indexOf(this.node))) {
      if (this.#casts.has(who) || !who.live || this.#isBehindWindow(who)) continue;
      const foot = who.get(Foot);
      if (foot ? foot.reach || !isHeld(who) : who.get(Skeleton))
        this.#casts.set(who, { shadow: this.node.add(copy(pattern)) });
    }
  }

  #lay(who: Node, cast: Cast, isStep: boolean): void {
    const { shadow } = cast;
    const at = who.worldMatrix;
    const on = this.node.worldMatrix;
    if (!isStep && at === cast.at && on === cast.on) return;
    const shown = who.live ? shownShare(who) : 0;
    const contact = shown === 0 ? undefined : isStep ? contactOf(who) : cast.contact;
    if (at === cast.at && on === cast.on && shown === cast.shown && isSame(contact, cast.contact)) return;
    Object.assign(cast, { at, on, shown, contact });
    shadow.active = contact !== undefined;
    if (!contact) return;
    const [left, right, y, above] = contact;
    const [from, to] = [left, right].map(x => this.node.toLocal(apply(at, { x, y }))) as [Point, Point];
    const near = 1 - above / HIGHEST;
    const half = Math.abs(to.x - from.x) / 2;
    const isInside = this.below && from.y < this.below[0] && from.y > this.below[1];
    shadow.active = this.carries(from) && !isInside;
    shadow.position = { x: (from.x + to.x) / 2, y: (from.y + to.y) / 2 };
    shadow.width = (half + MARGIN) * 2 * near;
    shadow.height = Math.min(44, 10 + half * 0.26) * near;
    shadow.opacity = 255 * near * shown;
  }

  /** Whether a place in the picture is one to stand on. */
  carries({ x, y }: Point): boolean {
    const isOn = ([from, to, high]: readonly [number, number, number]) =>
      x > from && x < to && Math.abs(y - high) < BESIDE;
    const { x: left, width } = this.node.box; // another page may lie beside it
    return (y < this.floor && x > left && x < left + width) || this.tops.some(isOn);
  }
}
