// Touches made while somebody acts or speaks. They wait, and happen as they were made, with their end, unless they were meant for
// something that has gone by then.

import { clock } from '../../engine/clock.ts';
import { distance, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import type { Act, FingerEvent } from '../../engine/touch.ts';
import { TAP_REACH } from './gestures.ts';
import type { LastTouch, Stroke } from './LastTouch.ts';

/** A finger that was lifted so long ago is forgotten. */
const KEPT_SECONDS = 8;
/** The taps of one intention follow each other in this time. */
const TOGETHER_SECONDS = 0.6;
/** Nothing wants to be held longer than this. */
const LONGEST_HOLD_SECONDS = 2.2;
/** What was carried goes its way so fast when the next touch waits. */
const HURRIED_SECONDS = 0.15;
/** So far from where it came down a finger means places on the screen, and no more the thing that it has touched. */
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
  /** The node that lay under the finger. Its thing moves: a list takes the touches of its cards. */
  readonly taker: Node | undefined;
  readonly thingAt: Point | undefined;
  readonly meantFor: string | undefined;
  events: Kept[];
  to: Point;
  lifted: number | undefined;
  hasLeft: boolean;
  begun: number | undefined;
  /** All of it has happened. */
  ended: number | undefined;
  /** The finger was still down when it began: it goes on by itself. */
  isLive: boolean;
  /** How far the thing has gone before it began. */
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

  /** Keeps a new touch if it can't begin now. */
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

  /** Keeps what a finger does whose touch has waited. */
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

  /** Not so late that it is forgotten, and what lay under the finger is still there, for the same. */
  #isMeant({ thing, taker, from, moved, made, lifted, meantFor }: Early): boolean {
    const isLate = lifted !== undefined && clock.now() - made > KEPT_SECONDS * 1000;
    const place = { x: from.x + moved.x, y: from.y + moved.y };
    const isThere = thing?.live !== false && this.#rules.takerAt(place) === taker;
    const isForSame = !thing || meantFor === this.#rules.meantFor(thing);
    return !isLate && isThere && isForSame && this.#rules.takesTouches();
  }

  /**
   * As soon as the one before it is over, and two fingers together. Two touches on the same thing stay as far apart as they were made:
   * taps that were none don't become a double tap.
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
   * Whoever still holds a thing carries it at once, and lets it go at once; a finger that rests has rested as long as it has. Nobody
   * waits for a thing that he has carried before.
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
