// A second quick tap in the same place answers nothing new: it was meant for what the player saw when he made it. So the last touch
// is remembered until he can have seen what has come of it.

import { clock } from '../../engine/clock.ts';
import { distance, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { stage } from '../../engine/stage.ts';
import { type Act, type FingerEvent, takersAt } from '../../engine/touch.ts';
import { TAP_REACH } from './gestures.ts';

/** It takes a player so long to see what his touch has changed. */
const SEEN_SECONDS = 0.35;

/** What a finger did: on which thing, from where, and where it is by now or was lifted. */
export interface Stroke {
  readonly thing: Node | undefined;
  readonly from: Point;
  readonly to: Point;
  readonly made: number;
}

/** The part of a level that it asks. */
interface Asking {
  readonly isBusy: boolean;
  /** Changes as soon as something else is asked. */
  readonly soFar: string;
}

export class LastTouch {
  readonly #level: Asking;
  #thing: Node | undefined;
  #from: Point = { x: 0, y: 0 };
  #to = this.#from;
  #liftedAt = 0;
  /** Everything that was visible when it began, and what of that lay under the finger. */
  #seen: ReadonlySet<Node> = new Set();
  #there: ReadonlySet<Node> = new Set();
  /** Something else is asked since this touch. */
  #hasLedOn = false;
  /** How far the level was when the finger was lifted, as long as it acts or speaks without a pause since then. */
  #before: string | undefined;
  /** When it last did. */
  #toldAt = 0;

  constructor(level: Asking) {
    this.#level = level;
  }

  begins(thing: Node | undefined, from: Point, scenery: Node): void {
    [this.#thing, this.#from, this.#to] = [thing, from, from];
    this.#seen = new Set(scenery.allLive());
    this.#there = new Set(takersAt(stage.root, from));
    this.#hasLedOn = false;
    this.#before = undefined;
    this.#liftedAt = clock.now();
  }
  /** Hands a part of it on to the level, and notes whether that leads on. */
  acts(event: FingerEvent, act: Act): void {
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
    if (this.#level.isBusy) this.#toldAt = clock.now();
    else this.#before = undefined;
  }

  /** Whether a touch only repeats the last one, though something else lies there or is asked by now. */
  isRepeatedBy({ thing, from, to, made }: Stroke): boolean {
    const isSame = distance(from, this.#from) <= TAP_REACH && distance(to, this.#to) <= TAP_REACH;
    const isQuick = made <= this.#liftedAt + SEEN_SECONDS * 1000;
    if (!isSame || !(isQuick || made < this.#toldAt)) return false;
    if (thing === this.#thing || !thing) return this.#hasLedOn;
    return isQuick && (!this.#seen.has(thing) || (this.#hasLedOn && !this.#there.has(thing)));
  }
  /**
   * A repeated touch was dropped. That begins no new pause, or quick taps would never be heard. Only for somebody who has tapped on
   * during a talk it begins at the talk's end, when he sees what is new.
   */
  goesOn({ from }: Stroke): void {
    if (distance(from, this.#from) <= TAP_REACH) this.#liftedAt = Math.max(this.#liftedAt, this.#toldAt);
  }
}
