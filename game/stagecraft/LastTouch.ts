// Tells whether a touch only repeats the last one: a second quick tap in the same place was meant for what the player saw before
// the first one changed it, and must not answer the next question.

import { clock } from '../../engine/clock.ts';
import { distance, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { stage } from '../../engine/stage.ts';
import { type Act, type FingerEvent, takersAt } from '../../engine/touch.ts';
import { TAP_REACH } from './gestures.ts';

/** A touch that follows the last one sooner was made before the player could see what that has changed. */
const SEEN_SECONDS = 0.35;
/** Whoever taps through a talk goes on for so long after its end, before he has read what it has brought. */
const URGE_SECONDS = 1;

/** A touch: the thing under it, where and when it began, and where the finger is by now or was lifted. */
export interface TouchPath {
  readonly thing: Node | undefined;
  readonly from: Point;
  readonly to: Point;
  readonly made: number;
}

/** The part of a level that this file needs. */
interface Asking {
  readonly isBusy: boolean;
  /** The progress as a text: when it changes, the player is asked for something else. */
  readonly soFar: string;
}

export class LastTouch {
  readonly #level: Asking;
  #thing: Node | undefined;
  #from: Point = { x: 0, y: 0 };
  #to = this.#from;
  #liftedAt = 0;
  /** All nodes that were visible when the last touch began. */
  #seen: ReadonlySet<Node> = new Set();
  /** Those of them that take touches and lay under the finger. */
  #there: ReadonlySet<Node> = new Set();
  #isUrging = false;
  /** The last touch has changed `soFar`. */
  #hasLedOn = false;
  /** `soFar` when the finger was lifted. It is forgotten as soon as the level isn't busy with that touch any more. */
  #before: string | undefined;
  /** The last moment at which the level was busy with that touch. */
  #busyAt = 0;

  constructor(level: Asking) {
    this.#level = level;
  }

  /** A touch begins, and the level is about to hear of it. */
  begins(thing: Node | undefined, from: Point, scenery: Node): void {
    this.#isUrging &&= !thing && distance(from, this.#from) <= TAP_REACH; // it has waited for the end of the talk
    [this.#thing, this.#from, this.#to] = [thing, from, from];
    this.#seen = new Set(scenery.allLive());
    this.#there = new Set(takersAt(stage.root, from));
    this.#hasLedOn = false;
    this.#before = undefined;
    this.#liftedAt = clock.now();
  }
  /** The player taps through a talk. The next tap there may come before he sees what the talk has brought. */
  urges(from: Point, scenery: Node): void {
    if (distance(from, this.#from) > TAP_REACH) {
      this.begins(undefined, from, scenery);
      this.#before = this.#level.soFar;
    }
    this.#isUrging = true;
  }
  /** Lets the level hear a part of the touch, and notes whether that changes `soFar`. */
  handOn(event: FingerEvent, act: Act): void {
    const { soFar } = this.#level;
    this.#to = event.at ?? this.#to;
    if (event.kind === 'touchEnd') [this.#liftedAt, this.#before] = [clock.now(), soFar];
    act(event);
    this.#hasLedOn ||= soFar !== this.#level.soFar;
  }

  /** Every frame. */
  update(): void {
    if (this.#before === undefined) return;
    this.#hasLedOn ||= this.#before !== this.#level.soFar;
    if (this.#level.isBusy) this.#busyAt = clock.now();
    else this.#before = undefined;
  }

  /**
   * Whether a touch only repeats the last one: it was made in the same place, too early to be meant for what lies there or is
   * asked by now.
   */
  isRepeatedBy({ thing, from, to, made }: TouchPath): boolean {
    const isSame = distance(from, this.#from) <= TAP_REACH && distance(to, this.#to) <= TAP_REACH;
    const isQuick = this.#isUrging
      ? made <= this.#busyAt + URGE_SECONDS * 1000
      : made <= this.#liftedAt + SEEN_SECONDS * 1000;
    if (!isSame || !(isQuick || made < this.#busyAt)) return false;
    if (thing === this.#thing || !thing) return this.#hasLedOn;
    return isQuick && (!this.#seen.has(thing) || ((this.#hasLedOn || this.#isUrging) && !this.#there.has(thing)));
  }
  /**
   * A touch was dropped. `SEEN_SECONDS` still count from the last touch that was heard, or somebody who goes on tapping would
   * never be heard again. After a talk they count from its end, as only then the player sees what is new.
   */
  noteDropped({ from }: TouchPath): void {
    if (distance(from, this.#from) <= TAP_REACH) this.#liftedAt = Math.max(this.#liftedAt, this.#busyAt);
  }
}
