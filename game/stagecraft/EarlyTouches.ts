// Keeps touches that are made while the level is busy, as somebody acts or speaks. The level hears them afterwards, as they were
// made. Which ones wait, and which don't count any more by then, is told in `taps.ts`.

import { clock } from '../../engine/clock.ts';
import { distance, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import type { Act, FingerEvent } from '../../engine/touch.ts';
import { TAP_REACH } from './gestures.ts';
import { type Around, type Fate, fateOf, movedSince, type Tap } from './taps.ts';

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

/** A touch that was kept. */
interface Early extends Tap {
  /** The host's number of the finger. */
  readonly finger: number;
  /** The number under which the level hears of the touch: the same finger may be down again by then. */
  readonly id: number;
  /** The parts that the level hasn't heard yet. */
  events: Kept[];
  to: Point;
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

/** Lets the level hear a part of a touch. */
type Tell = (event: FingerEvent, act: Act) => void;

export class EarlyTouches {
  readonly #around: Around;
  readonly #tell: Tell;
  #touches: Early[] = [];
  /** The last touch that the level has begun to hear. */
  #before: Early | undefined;
  /** The last one on each thing. */
  readonly #lastOn = new WeakMap<Node, Early>();
  #count = 0;

  constructor(around: Around, tell: Tell) {
    this.#around = around;
    this.#tell = tell;
  }

  /** A touch waits that the level has heard nothing of. */
  get isWaiting(): boolean {
    return this.#touches.some(({ begun }) => begun === undefined);
  }

  forget(): void {
    this.#touches = [];
    this.#before = undefined;
  }

  /** What becomes of a new touch. */
  fateOf(tap: Tap): Fate | undefined {
    const isNext = !this.#touches.some(({ begun, lifted }) => begun === undefined || lifted !== undefined);
    return fateOf(tap, { ...this.#around, isNext });
  }

  /** Keeps a new touch that waits. While the level is busy, only those that belong together are kept. */
  keep(tap: Tap, event: FingerEvent, act: Act): void {
    const { thing, made } = tap;
    const { level } = this.#around;
    if (level.isBusy)
      this.#touches = this.#touches.filter(
        touch => touch.begun !== undefined || made - touch.made < TOGETHER_SECONDS * 1000,
      );
    this.#touches.push({
      ...tap,
      waited: { thingAt: thing?.worldPosition, meantFor: thing && level.meantFor(thing) },
      finger: event.id,
      id: --this.#count,
      events: [{ event, act, made }],
      hasLeft: false,
      begun: undefined,
      ended: undefined,
      isLive: false,
      moved: { x: 0, y: 0 },
    });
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

  /** False while the touch has to wait. */
  #begins(touch: Early): boolean {
    const now = clock.now();
    const fate = fateOf(touch, { ...this.#around, isNext: now >= this.#earliest(touch) });
    if (fate === 'waits') return false;
    touch.begun = now;
    touch.isLive = touch.lifted === undefined;
    touch.moved = movedSince(touch);
    if (fate === 'dropped') {
      this.#around.last.noteDropped(touch);
      this.#touches = this.#touches.filter(one => one !== touch);
      touch.events = [];
      return true;
    }
    this.#before = touch;
    if (touch.thing) this.#lastOn.set(touch.thing, touch);
    return true;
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
    this.#tell({ kind, id, at: at && { x: at.x + moved.x * share, y: at.y + moved.y * share } }, act);
  }
}
