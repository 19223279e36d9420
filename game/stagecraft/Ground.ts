// Draws the soft shadows of people and things on the floor of a place. They lie under all other things, so that none is seen on
// cards and shelves.

import { Component } from '../../engine/component.ts';
import { apply, type Matrix, type Point } from '../../engine/geometry.ts';
import { Mask } from '../../engine/mask.ts';
import type { Node } from '../../engine/node.ts';
import { copy } from '../../engine/prefab.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { Sprite } from '../../engine/sprite.ts';
import { type Contact, Feet, HIGHEST, isSame } from './Feet.ts';
import { Foot } from './Foot.ts';
import { isWorn } from './Likeness.ts';

export const SHADOW = 'groundShadow';
/** Seconds between two looks at who is there. */
const LOOK_ROUND = 0.5;
/** Seconds between two looks at somebody's feet. */
const STEP = 0.1;
/** A thing that is so high above a person's feet is in his hands. */
const LIFTED = 40;
/** Whoever is turned by more degrees is being thrown, and in the air. */
const TILTED = 30;
/** How far above or below the height of a table something may be that stands on it. */
const BESIDE = 14;
/** How far a shadow reaches beyond the feet. */
const MARGIN = 14;
/** Figures within this distance beside a place may come there before the next look round. */
const BEYOND = 450;

const shownShare = (node: Node | undefined): number => (node ? (node.opacity / 255) * shownShare(node.parent) : 1);

/** A person or a thing with its shadow, and all from which the shadow was last drawn. */
interface Cast {
  readonly who: Node;
  readonly shadow: Node;
  readonly feet: Feet | Foot;
  contact?: Contact | undefined;
  /** Where the person and the place were. */
  at?: Matrix | undefined;
  on?: Matrix;
  shown?: number;
}

export class Ground extends Component {
  /** The height at which the floor ends. */
  floor = 0;
  /** A part without shadows, where things float in water or lie in the soil: from one height down to the other. */
  below: readonly [from: number, to: number] | undefined = undefined;
  /** Tables and the like, on which things can stand: from, to, how high. */
  tops: readonly (readonly [number, number, number])[] = [];
  readonly #casts = new Map<Node, Cast>();
  #untilLook = 0;
  #untilStep = 0;

  /** Removes shadows that were copied along with the place: it makes its own. */
  override start(): void {
    for (const old of this.node.children.filter(({ name }) => name === SHADOW).slice(1)) old.destroy();
  }

  override lateUpdate(seconds: number): void {
    this.#untilLook -= seconds;
    this.#untilStep -= seconds;
    if (this.#untilLook <= 0) this.#lookRound();
    const isStep = this.#untilStep <= 0;
    if (isStep) this.#untilStep = STEP;
    for (const cast of this.#casts.values()) this.#lay(cast, isStep);
  }

  /** Whether a person is seen through a window: then where he stands isn't seen. */
  #isBehindWindow(who: Node): boolean {
    const window = who.closest(Mask)?.node;
    return window !== undefined && !this.node.isWithin(window);
  }

  /** Whether a person is near enough to stand on this place. Others stand on another page. */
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
      if (who.components.length === 0 || isWorn(who) || this.#casts.has(who)) continue;
      const [foot, figure] = [who.get(Foot), who.get(Skeleton)];
      if (!(foot || figure) || !this.#mayCarry(who) || this.#isBehindWindow(who)) continue;
      if (foot && !foot.reach && isHeld(who)) continue;
      this.#casts.set(who, { who, shadow: this.node.add(copy(pattern)), feet: foot ?? new Feet(figure!) });
    }
  }

  #lay(cast: Cast, isStep: boolean): void {
    const { who, shadow } = cast;
    const at = who.worldMatrix; // another one as soon as he moves or fades, or something that he is in
    const on = this.node.worldMatrix;
    const isThere = at === cast.at && on === cast.on;
    if (isThere && !isStep) return;
    const shown = who.live ? (isThere && cast.shown) || shownShare(who) : 0;
    const isThrown = cast.feet instanceof Feet && Math.abs(who.angle % 360) > TILTED;
    const contact = shown === 0 || isThrown ? undefined : isStep ? cast.feet.contact(STEP) : cast.contact;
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
    shadow.active = (this.carries(from) || this.carries(to)) && !isInside; // where two places meet, each draws its part
    shadow.position = { x: (from.x + to.x) / 2, y: (from.y + to.y) / 2 };
    shadow.width = (half + MARGIN) * 2 * near;
    shadow.height = Math.min(44, 10 + half * 0.26) * near;
    shadow.opacity = 255 * near * shown;
  }

  /** Whether something can stand at this point. */
  carries({ x, y }: Point): boolean {
    const { x: left, width } = this.node.box; // another page may lie beside it
    if (y < this.floor && x > left && x < left + width) return true;
    return this.tops.some(([from, to, high]) => x > from && x < to && Math.abs(y - high) < BESIDE);
  }
}
