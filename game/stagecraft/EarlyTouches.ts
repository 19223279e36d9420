// Touches made while somebody acts or speaks. They wait, and happen as they were made: with their time, and with their end.

import { clock } from '../../engine/clock.ts';
import { distance, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import type { Act, FingerEvent } from '../../engine/touch.ts';
import { ScrollView } from '../../engine/widgets/index.ts';
import { TAP_REACH } from './gestures.ts';

/** A finger that was lifted so long ago is forgotten. */
const KEPT_SECONDS = 8;
/** The taps of one intention follow each other in this time. */
const TOGETHER_SECONDS = 0.6;
/** Nothing wants to be held longer than this. */
const LONGEST_HOLD_SECONDS = 2.2;
/** So far from where it came down a finger means places on the screen, and no more the thing that it has touched. */
const AWAY = 200;

interface Kept {
  readonly event: FingerEvent;
  readonly act: Act;
  readonly made: number;
}

interface Early {
  /** The host's number of the finger, and one of its own, as that finger may be down again before this happens. */
  readonly finger: number;
  readonly id: number;
  readonly made: number;
  readonly from: Point;
  /** The node that lay under the finger, and what moves with it: a list takes the touches of its cards. */
  readonly taker: Node | undefined;
  readonly thing: Node | undefined;
  readonly thingAt: Point | undefined;
  events: Kept[];
  isLifted: boolean;
  hasLeft: boolean;
  begun: number | undefined;
  /** The finger was still down when it began: it goes on by itself. */
  isLive: boolean;
  /** How far the thing has gone before it began. */
  moved: Point;
}

/** The part of a level's attention that they need. */
interface Rules {
  isBusy(): boolean;
  takesTouches(): boolean;
  takerAt(place: Point): Node | undefined;
  happen(event: FingerEvent, act: Act): void;
}

export class EarlyTouches {
  readonly #rules: Rules;
  #touches: Early[] = [];
  #count = 0;
  /** They happen so much later than they were made. */
  #delay = 0;

  constructor(rules: Rules) {
    this.#rules = rules;
  }

  /** A touch has not begun yet: somebody would like to go on. */
  get isWaiting(): boolean {
    return this.#touches.some(({ begun }) => begun === undefined);
  }

  forget(): void {
    this.#touches = [];
  }

  /** Keeps a new touch if it can't begin now. */
  keepsStart(event: FingerEvent, act: Act, taker: Node | undefined): boolean {
    const made = clock.now();
    const isBusy = this.#rules.isBusy();
    if (!isBusy && !this.#touches.some(touch => touch.begun === undefined || touch.isLifted)) return false;
    if (isBusy)
      this.#touches = this.#touches.filter(
        touch => touch.begun !== undefined || made - touch.made < TOGETHER_SECONDS * 1000,
      );
    const from = event.at!;
    const card = taker?.get(ScrollView)?.content.children.find(one => one.live && one.holds(from));
    const thing = card ?? taker;
    this.#touches.push({
      finger: event.id,
      id: --this.#count,
      made,
      from,
      taker,
      thing,
      thingAt: thing?.worldPosition,
      events: [{ event, act, made }],
      isLifted: false,
      hasLeft: false,
      begun: undefined,
      isLive: false,
      moved: { x: 0, y: 0 },
    });
    return true;
  }

  /** Keeps what a finger does whose touch has waited. */
  keepsRest(event: FingerEvent, act: Act): boolean {
    const touch = this.#touches.find(({ finger, isLifted }) => finger === event.id && !isLifted);
    if (!touch) return false;
    touch.events.push({ event, act, made: clock.now() });
    touch.hasLeft ||= event.at !== undefined && distance(touch.from, event.at) > TAP_REACH;
    touch.isLifted = event.kind === 'touchEnd' || event.kind === 'touchCancel';
    this.goOn();
    return true;
  }

  /** Lets everything happen whose time has come. */
  goOn(): void {
    for (const touch of [...this.#touches]) {
      if (touch.begun === undefined && !this.#begins(touch)) break;
      while (touch.events[0] && this.#isDue(touch, touch.events[0])) this.#happen(touch, touch.events.shift()!);
    }
    this.#touches = this.#touches.filter(({ events, isLifted }) => events.length > 0 || !isLifted);
    if (this.#touches.length === 0) this.#delay = 0;
  }

  /** False while it has to wait. One that nobody takes any more is dropped. */
  #begins(touch: Early): boolean {
    const now = clock.now();
    if (this.#rules.isBusy() || now < touch.made + this.#delay) return false;
    const { thing, thingAt, taker, from, made, isLifted } = touch;
    touch.begun = now;
    touch.isLive = !isLifted;
    if (thing?.valid) {
      const { x, y } = thing.worldPosition;
      touch.moved = { x: x - thingAt!.x, y: y - thingAt!.y };
    }
    const isLate = isLifted && now - made > KEPT_SECONDS * 1000;
    const place = { x: from.x + touch.moved.x, y: from.y + touch.moved.y };
    const isThere = thing?.live !== false && this.#rules.takerAt(place) === taker;
    if (isLate || !isThere || !this.#rules.takesTouches()) {
      this.#touches = this.#touches.filter(one => one !== touch);
      touch.events = [];
    } else this.#delay = now - made;
    return true;
  }

  /** Whoever still holds a thing carries it at once, and lets it go at once; a finger that rests has rested as long as it has. */
  #isDue({ begun, made, isLive, hasLeft }: Early, next: Kept): boolean {
    if (isLive && (hasLeft || next.event.kind === 'touchMove')) return true;
    const longest = hasLeft ? Number.POSITIVE_INFINITY : LONGEST_HOLD_SECONDS * 1000;
    return clock.now() - begun! >= Math.min(longest, next.made - made);
  }

  /** A thing is taken where it lies now, and let go where the finger was. */
  #happen({ id, from, moved }: Early, { event, act }: Kept): void {
    const { kind, at } = event;
    const share = at ? Math.max(0, 1 - distance(from, at) / AWAY) : 0;
    this.#rules.happen({ kind, id, at: at && { x: at.x + moved.x * share, y: at.y + moved.y * share } }, act);
  }
}
