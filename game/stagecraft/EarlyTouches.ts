// A touch made while somebody acts or speaks waits, and happens afterwards as it was made. It is dropped if what it was meant for has
// gone by then.

import { clock } from '../../engine/clock.ts';
import { distance, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import type { Act, FingerEvent } from '../../engine/touch.ts';
import { TAP_REACH } from './gestures.ts';
import type { LastTouch, Stroke } from './LastTouch.ts';

/** A touch that has waited so long is dropped, unless the finger is still down. */
const KEPT_SECONDS = 8;
/** Taps that follow each other in this time belong together, such as the two of a double tap. */
const TOGETHER_SECONDS = 0.6;
/** Nothing wants to be held longer than this. */
const LONGEST_HOLD_SECONDS = 2.2;
/** A thing that was carried goes its way in this time when another touch waits after it. */
const HURRIED_SECONDS = 0.15;
/**
 * A thing may have moved while its touch waited: then the touch moves with it. Less and less so up to this distance from where the
 * finger came down, as there it means places on the screen.
 */
const AWAY = 200;

interface Kept {
  readonly event: FingerEvent;
  readonly act: Act;
  readonly made: number;
}

interface Early extends Stroke {
  /** The host's number of the finger, and one of its own, as that finger may be down again before this happens. */
  readonly finger: number;
  readonly id: number;
  /** The node that took the touch. It may be a list, and the thing one of its cards. */
  readonly taker: Node | undefined;
  readonly thingAt: Point | undefined;
  readonly meantFor: string | undefined;
  events: Kept[];
  to: Point;
  lifted: number | undefined;
  hasLeft: boolean;
  begun: number | undefined;
  /** When all of it had happened. */
  ended: number | undefined;
  /** The finger was still down when it began: it goes on by itself. */
  isLive: boolean;
  /** How far the thing had moved when the touch began. */
  moved: Point;
}

/** The part of a level's attention that they need. */
interface Rules {
  isBusy(): boolean;
  takesTouches(): boolean;
  meantFor(thing: Node): string;
  takerAt(place: Point): Node | undefined;
  readonly last: LastTouch;
  happen(event: FingerEvent, act: Act): void;
}

export class EarlyTouches {
  readonly #rules: Rules;
  #touches: Early[] = [];
  /** The last one that began, and that on each thing. */
  #before: Early | undefined;
  readonly #lastOn = new WeakMap<Node, Early>();
  #count = 0;

  constructor(rules: Rules) {
    this.#rules = rules;
  }

  /** A touch has not begun yet: somebody would like to go on. */
  get isWaiting(): boolean {
    return this.#touches.some(({ begun }) => begun === undefined);
  }

  forget(): void {
    this.#touches = [];
    this.#before = undefined;
  }

  /** Keeps a new touch that has to wait: for the level, for others that wait, or as it may only repeat the last one. */
  keepsStart(event: FingerEvent, act: Act, taker: Node | undefined, thing: Node | undefined): boolean {
    const made = clock.now();
    const from = event.at!;
    const isBusy = this.#rules.isBusy();
    const isFirst = !this.#touches.some(({ begun, lifted }) => begun === undefined || lifted !== undefined);
    if (!isBusy && isFirst && !this.#rules.last.isRepeatedBy({ thing, from, to: from, made })) return false;
    if (isBusy)
      this.#touches = this.#touches.filter(
        touch => touch.begun !== undefined || made - touch.made < TOGETHER_SECONDS * 1000,
      );
    this.#touches.push({
      finger: event.id,
      id: --this.#count,
      made,
      from,
      taker,
      thing,
      thingAt: thing?.worldPosition,
      meantFor: thing && this.#rules.meantFor(thing),
      events: [{ event, act, made }],
      to: from,
      lifted: undefined,
      hasLeft: false,
      begun: undefined,
      ended: undefined,
      isLive: false,
      moved: { x: 0, y: 0 },
    });
    return true;
  }

  /** Keeps what a finger does whose touch was kept. */
  keepsRest(event: FingerEvent, act: Act): boolean {
    const touch = this.#touches.find(({ finger, lifted }) => finger === event.id && lifted === undefined);
    if (!touch) return false;
    const made = clock.now();
    touch.events.push({ event, act, made });
    touch.to = event.at ?? touch.to;
    touch.hasLeft ||= distance(touch.from, touch.to) > TAP_REACH;
    if (event.kind !== 'touchMove') touch.lifted = made;
    this.goOn();
    return true;
  }

  /** Lets everything happen whose time has come. */
  goOn(): void {
    for (const touch of [...this.#touches]) {
      if (touch.begun === undefined && !this.#begins(touch)) break;
      while (touch.events[0] && this.#isDue(touch, touch.events[0])) this.#happen(touch, touch.events.shift()!);
      if (touch.events.length === 0 && touch.lifted !== undefined) touch.ended ??= clock.now();
    }
    this.#touches = this.#touches.filter(({ ended }) => ended === undefined);
  }

  /** False while it has to wait. One that means nothing any more is dropped. */
  #begins(touch: Early): boolean {
    const { last } = this.#rules;
    const { thing, thingAt, lifted } = touch;
    const now = clock.now();
    if (this.#rules.isBusy() || now < this.#earliest(touch)) return false;
    const isRepeat = last.isRepeatedBy(touch);
    if (isRepeat && lifted === undefined) return false; // it may still become something else
    touch.begun = now;
    touch.isLive = lifted === undefined;
    if (thing?.valid) {
      const { x, y } = thing.worldPosition;
      touch.moved = { x: x - thingAt!.x, y: y - thingAt!.y };
    }
    if (isRepeat || !this.#isMeant(touch)) {
      last.goesOn(touch);
      this.#touches = this.#touches.filter(one => one !== touch);
      touch.events = [];
      return true;
    }
    this.#before = touch;
    if (thing) this.#lastOn.set(thing, touch);
    return true;
  }

  /** Whether a touch that has waited still counts: it is not too old, and the same thing lies there and serves the same. */
  #isMeant({ thing, taker, from, moved, made, lifted, meantFor }: Early): boolean {
    const isLate = lifted !== undefined && clock.now() - made > KEPT_SECONDS * 1000;
    const place = { x: from.x + moved.x, y: from.y + moved.y };
    const isThere = thing?.live !== false && this.#rules.takerAt(place) === taker;
    const isForSame = !thing || meantFor === this.#rules.meantFor(thing);
    return !isLate && isThere && isForSame && this.#rules.takesTouches();
  }

  /**
   * A touch begins as soon as the one before it is over. Two fingers that were down together begin together. Two touches on the same
   * thing stay as far apart as they were made, or two single taps would become a double tap.
   */
  #earliest({ made, thing }: Early): number {
    const before = this.#before;
    if (!before) return 0;
    if (before.lifted === undefined || made < before.lifted) return before.begun! + made - before.made;
    const same = thing && this.#lastOn.get(thing);
    const pause = same?.ended === undefined ? 0 : Math.min(made - same.lifted!, TOGETHER_SECONDS * 1000);
    return Math.max(before.ended ?? Number.POSITIVE_INFINITY, (same?.ended ?? 0) + pause);
  }

  /**
   * The parts of a touch happen as far apart as they were made. A finger that is still down and moves is followed at once, and nobody
   * waits long for what he has carried before.
   */
  #isDue(touch: Early, next: Kept): boolean {
    const { begun, made, isLive, hasLeft } = touch;
    if (isLive && (hasLeft || next.event.kind === 'touchMove')) return true;
    const isLast = touch === this.#touches.at(-1);
    const longest = !hasLeft ? LONGEST_HOLD_SECONDS : isLast ? Number.POSITIVE_INFINITY : HURRIED_SECONDS;
    return clock.now() - begun! >= Math.min(longest * 1000, next.made - made);
  }

  /** A thing is taken where it lies now, and let go where the finger was. */
  #happen({ id, from, moved }: Early, { event, act }: Kept): void {
    const { kind, at } = event;
    const share = at ? Math.max(0, 1 - distance(from, at) / AWAY) : 0;
    this.#rules.happen({ kind, id, at: at && { x: at.x + moved.x * share, y: at.y + moved.y * share } }, act);
  }
}
