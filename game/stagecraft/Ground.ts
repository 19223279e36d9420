// The floor of a place: whoever stands on it has a soft shadow there, and takes it along. It lies under all other things,
// so that none is seen on cards and shelves.

import { Component } from '../../engine/component.ts';
import { apply, type Matrix, type Point } from '../../engine/geometry.ts';
import { Mask } from '../../engine/mask.ts';
import type { Node } from '../../engine/node.ts';
import { copy } from '../../engine/prefab.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { Sprite } from '../../engine/sprite.ts';
import { type Contact, Feet, HIGHEST, isSame } from './Feet.ts';
import { Foot } from './Foot.ts';

const SHADOW = 'groundShadow';
/** Seconds between two looks at who is there. */
const LOOK_ROUND = 0.5;
/** Seconds between two looks at somebody's feet. */
const STEP = 0.1;
/** What is so high above somebody's feet is in his hands. */
const LIFTED = 40;
/** So far beside a table's height something may stand on it. */
const BESIDE = 14;
/** How far a shadow reaches beyond the feet. */
const MARGIN = 14;
/** Who is so far beside a place may be there before the next look round. */
const BEYOND = 450;

const shownShare = (node: Node | undefined): number => (node ? (node.opacity / 255) * shownShare(node.parent) : 1);

/** Somebody or something on the ground, and where that was when it was last looked at. */
interface Cast {
  readonly shadow: Node;
  readonly feet: Feet | Foot;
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

  /** Others stand on another page. */
  #mayCarry(who: Node): boolean {
    const { x } = this.node.toLocal(who.worldPosition);
    const { x: left, width } = this.node.box;
    return x > left - BEYOND && x < left + width + BEYOND;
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
    const all = scene.allLive();
    let people: Node[] | undefined;
    const isHeld = (thing: Node) => {
      people ??= all.filter(node => node.get(Skeleton));
      const { x, y, width } = thing.worldBox();
      return people.some(who => who.holds({ x: x + width / 2, y }) && y > who.worldPosition.y + LIFTED);
    };
    // Whoever was painted before stands on a place that this one covers.
    for (let i = all.indexOf(this.node); i < all.length; i++) {
      const who = all[i]!;
      if (who.components.length === 0 || this.#casts.has(who)) continue;
      const [foot, figure] = [who.get(Foot), who.get(Skeleton)];
      const feet = foot ?? (figure && new Feet(figure));
      if (!feet || this.#isBehindWindow(who) || !this.#mayCarry(who)) continue;
      if (foot && !foot.reach && isHeld(who)) continue;
      this.#casts.set(who, { shadow: this.node.add(copy(pattern)), feet });
    }
  }

  #lay(who: Node, cast: Cast, isStep: boolean): void {
    const { shadow } = cast;
    const at = who.worldMatrix; // another one as soon as he moves or fades, or something that he is in
    const on = this.node.worldMatrix;
    const isThere = at === cast.at && on === cast.on;
    if (isThere && !isStep) return;
    const shown = who.live ? (isThere && cast.shown) || shownShare(who) : 0;
    const contact = shown === 0 ? undefined : isStep ? cast.feet.contact(STEP) : cast.contact;
    if (isThere && shown === cast.shown && isSame(contact, cast.contact)) return;
    cast.at = at;
    cast.on = on;
    cast.shown = shown;
    cast.contact = contact;
    if (!contact) {
      shadow.active = false;
      return;
    }
    const [left, right, y, above] = contact;
    const from = this.node.toLocal(apply(at, { x: left, y }));
    const to = this.node.toLocal(apply(at, { x: right, y }));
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
    const { x: left, width } = this.node.box; // another page may lie beside it
    if (y < this.floor && x > left && x < left + width) return true;
    return this.tops.some(([from, to, high]) => x > from && x < to && Math.abs(y - high) < BESIDE);
  }
}
