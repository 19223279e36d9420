// Keeps touches that are made while the level is busy, as somebody acts or speaks. The level hears them afterwards, as they were
// made. A touch is dropped if the thing that it was meant for has gone by then, or serves somebody else.

import { clock } from '../../engine/clock.ts';
import { distance, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import type { Act, FingerEvent } from '../../engine/touch.ts';
import { TAP_REACH } from './gestures.ts';
import type { LastTouch, TouchPath } from './LastTouch.ts';

/** A touch that has waited so long is dropped, unless the finger is still down. */
const KEPT_SECONDS = 8;
/** Touches that follow each other in this time belong together, such as the two taps of a double tap. */
const TOGETHER_SECONDS = 0.6;
/** A finger that was held down longer is let go after this time: nothing wants to be held longer. */
const LONGEST_HOLD_SECONDS = 2.2;
/** A kept drag happens in this time, however slow it was, when another touch waits after it. */
const HURRIED_SECONDS = 0.15;
/**
 * A touch moves with its thing, which may have moved while the touch waited. That holds for where the finger came down, and less
 * and less up to this distance from there: further away the finger means a place on the screen, such as where a thing is let go.
 */
const AWAY = 200;

/** One part of a touch, as the engine told it, and when. `act` lets the level hear of it. */
interface Kept {
  readonly event: FingerEvent;
  readonly act: Act;
  readonly made: number;
}

/** A touch that was kept. Times are those of `clock.now()`. */
interface Early extends TouchPath {
  /** The host's number of the finger. */
  readonly finger: number;
  /** The number under which the level hears of the touch: the same finger may be down again by then. */
  readonly id: number;
  /** The node that took the touch. It may be a list, and the thing one of its cards. */
  readonly taker: Node | undefined;
  /** Where the thing was when the finger came down. */
  readonly thingAt: Point | undefined;
  /** Whom a touch on the thing served then. */
  readonly meantFor: string | undefined;
  /** The parts that the level hasn't heard yet. */
  events: Kept[];
  to: Point;
  /** When the finger was lifted. */
  lifted: number | undefined;
  /** The finger has gone further than a tap does. */
  hasLeft: boolean;
  /** When the level began to hear it, and when it had heard all of it. */
  begun: number | undefined;
  ended: number | undefined;
  /** The finger was still down when the level began to hear it. */
  isLive: boolean;
  /** How far the thing had moved by then. */
  moved: Point;
}

/** The answers of `Attention` that this file needs. */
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
  /** The last touch that the level has begun to hear. */
  #before: Early | undefined;
  /** The last one on each thing. */
  readonly #lastOn = new WeakMap<Node, Early>();
  #count = 0;

  constructor(rules: Rules) {
    this.#rules = rules;
  }

  /** A touch waits that the level has heard nothing of. */
  get isWaiting(): boolean {
    return this.#touches.some(({ begun }) => begun === undefined);
  }

  forget(): void {
    this.#touches = [];
    this.#before = undefined;
  }

  /**
   * Keeps a new touch, and answers true, if the level is busy, if others wait already, or if it may only repeat the last one.
   * Otherwise the level hears of it at once.
   */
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

  /** Keeps the further parts of a touch that was kept. False for any other touch. */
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

  /** Every frame: lets the level hear what its time has come for. */
  goOn(): void {
    for (const touch of [...this.#touches]) {
      if (touch.begun === undefined && !this.#begins(touch)) break;
      while (touch.events[0] && this.#isDue(touch, touch.events[0])) this.#happen(touch, touch.events.shift()!);
      if (touch.events.length === 0 && touch.lifted !== undefined) touch.ended ??= clock.now();
    }
    this.#touches = this.#touches.filter(({ ended }) => ended === undefined);
  }

  /** False while the touch has to wait. One that only repeats the last one, or isn't meant any more, is dropped. */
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
      last.noteDropped(touch);
      this.#touches = this.#touches.filter(one => one !== touch);
      touch.events = [];
      return true;
    }
    this.#before = touch;
    if (thing) this.#lastOn.set(thing, touch);
    return true;
  }

  /** Whether a touch still counts after waiting: it isn't too old, and the same thing lies there and serves the same person. */
  #isMeant({ thing, taker, from, moved, made, lifted, meantFor }: Early): boolean {
    const isLate = lifted !== undefined && clock.now() - made > KEPT_SECONDS * 1000;
    const place = { x: from.x + moved.x, y: from.y + moved.y };
    const isThere = thing?.live !== false && this.#rules.takerAt(place) === taker;
    const isForSame = !thing || meantFor === this.#rules.meantFor(thing);
    return !isLate && isThere && isForSame && this.#rules.takesTouches();
  }

  /**
   * The time from which on the level may hear a touch: when the one before is over. Two fingers that were down together begin
   * together. Two touches on the same thing stay as far apart as they were made, or two single taps would become a double tap.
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
   * Whether the level hears the next part of a touch now. The parts stay as far apart as they were made, though no longer than the
   * times above say. A finger that is still down and moves is followed at once.
   */
  #isDue(touch: Early, next: Kept): boolean {
    const { begun, made, isLive, hasLeft } = touch;
    if (isLive && (hasLeft || next.event.kind === 'touchMove')) return true;
    const isLast = touch === this.#touches.at(-1);
    const longest = !hasLeft ? LONGEST_HOLD_SECONDS : isLast ? Number.POSITIVE_INFINITY : HURRIED_SECONDS;
    return clock.now() - begun! >= Math.min(longest * 1000, next.made - made);
  }

  /** Lets the level hear a part of a touch: a thing is taken where it lies now, and let go where the finger was. */
  #happen({ id, from, moved }: Early, { event, act }: Kept): void {
    const { kind, at } = event;
    const share = at ? Math.max(0, 1 - distance(from, at) / AWAY) : 0;
    this.#rules.happen({ kind, id, at: at && { x: at.x + moved.x * share, y: at.y + moved.y * share } }, act);
  }
}
