// Abilities of nodes: pictures, words, levels, screens. A component lives as long as its node.

import { attempt, tell } from './errors.ts';
import { events } from './events.ts';
import type { Node } from './node.ts';

interface Timer {
  readonly owner: Component;
  readonly act: () => void;
  readonly interval: number;
  left: number;
  elapsed: number;
}

/** Sums of frame times miss the exact moment by a hair. */
export const HAIR = 1e-7;

let timers: Timer[] = [];
/** Components that do something in each frame, and those that do something at its end. */
let running: Component[] = [];
let late: Component[] = [];

export abstract class Component {
  /** Fields that a copy of the node takes along, besides those that the prefab gave. */
  static readonly copied: readonly string[] = [];

  declare node: Node;
  /** The prefab's data for this component. */
  given: Readonly<Record<string, unknown>> = {};
  #enabled = true;
  #loaded = false;
  #awake = false;
  #started = false;

  /** Once, when the node first becomes active in a running tree. */
  onLoad(): void {}
  /** Once, before the first update. */
  start(): void {}
  /** Every frame, with the seconds since the last one. */
  update(_seconds: number): void {}
  /** Every frame, when everybody has moved. */
  lateUpdate(_seconds: number): void {}
  onEnable(): void {}
  onDisable(): void {}
  onDestroy(): void {}

  get enabled(): boolean {
    return this.#enabled;
  }
  set enabled(enabled: boolean) {
    if (enabled === this.#enabled) return;
    this.#enabled = enabled;
    this.node?.changed();
    if (!enabled) this._sleep();
    else if (this.node?.live) this._wake();
  }

  /** Takes part in the frames: enabled, on a node that is active and on the stage. */
  get awake(): boolean {
    return this.#awake;
  }

  /** Takes part in this frame: nobody has stopped its node's time. */
  get moves(): boolean {
    return this.#awake && !this.node.still;
  }

  // ---- timers; they stand still while the node is inactive ---------------------------------------

  /** Runs `act` once after that many seconds, or in the next frame. */
  after(seconds: number, act: () => void): void {
    this.every(seconds, act, 1);
  }

  /** Runs `act` every so many seconds, the first time after one interval. */
  every(seconds: number, act: () => void, times = Number.POSITIVE_INFINITY): void {
    timers.push({ owner: this, act, interval: seconds, left: times, elapsed: 0 });
  }

  cancel(act: () => void): void {
    timers = timers.filter(timer => timer.owner !== this || timer.act !== act);
  }

  cancelAll(): void {
    timers = timers.filter(timer => timer.owner !== this);
  }

  /** Its timers as they are now. Call the answer to have these again, and no others. */
  rememberTimers(): () => void {
    const own = timers.filter(({ owner }) => owner === this).map(timer => ({ ...timer }));
    return () => {
      this.cancelAll();
      timers.push(...own.map(timer => ({ ...timer })));
    };
  }

  // ---- called by the node ------------------------------------------------------------------------

  /** @internal */
  _wake(): void {
    if (!this.#enabled || this.#awake) return;
    if (!this.#loaded) {
      this.#loaded = true;
      attempt(() => this.onLoad());
      if (!this.#enabled || !this.node.live || this.#awake) return; // its own load switched it off, or on
    }
    this.#awake = true;
    if (this.#runs) running = [...running, this];
    if (this.#runsLate) late = [...late, this];
    attempt(() => this.onEnable());
  }

  /** @internal */
  _sleep(): void {
    if (!this.#awake) return;
    this.#awake = false;
    if (this.#runs) running = running.filter(other => other !== this);
    if (this.#runsLate) late = late.filter(other => other !== this);
    attempt(() => this.onDisable());
  }

  /** @internal */
  _finish(): void {
    this._sleep();
    this.cancelAll();
    if (this.#loaded) attempt(() => this.onDestroy());
    events.forget(this);
    this.#loaded = false;
  }

  /** @internal */
  _begin(): void {
    if (this.#started) return;
    this.#started = true;
    attempt(() => this.start());
  }

  get #runs(): boolean {
    return this.start !== Component.prototype.start || this.update !== Component.prototype.update;
  }
  get #runsLate(): boolean {
    return this.lateUpdate !== Component.prototype.lateUpdate;
  }
}

export function updateComponents(seconds: number): void {
  for (const component of running) if (component.moves) component._begin();
  for (const component of running) {
    if (!component.moves) continue;
    try {
      component.update(seconds);
    } catch (error) {
      tell(error);
    }
  }
}

export function updateComponentsLate(seconds: number): void {
  for (const component of late) {
    if (!component.moves) continue;
    try {
      component.lateUpdate(seconds);
    } catch (error) {
      tell(error);
    }
  }
}

export function updateTimers(seconds: number): void {
  for (const timer of [...timers]) {
    if (!timer.owner.moves) continue;
    timer.elapsed += seconds;
    while (timer.left > 0 && timer.elapsed >= timer.interval - HAIR && timers.includes(timer)) {
      timer.left--;
      timer.elapsed -= timer.interval;
      attempt(timer.act);
      if (timer.interval <= 0 || !timer.owner.moves) break;
    }
  }
  timers = timers.filter(timer => timer.left > 0);
}

export const aliveTimers = () => timers.length;

export function forgetComponents(): void {
  timers = [];
  running = [];
  late = [];
}
