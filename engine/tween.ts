// Movements over time: chains of steps on a node, or on any object with numbers.
//   tween(node).to(0.3, { x: 100 }, 'backOut').wait(1).call(next).start()

import { HAIR } from './component.ts';
import { attempt } from './errors.ts';
import type { Point } from './geometry.ts';
import type { Node } from './node.ts';

const quad = (t: number) => 1 - (1 - t) * (1 - t);
const BACK = 1.70158;

const EASINGS = {
  linear: (t: number) => t,
  quadIn: (t: number) => t * t,
  quadOut: quad,
  quadInOut: (t: number) => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) * (1 - t)),
  cubicIn: (t: number) => t ** 3,
  cubicOut: (t: number) => 1 - (1 - t) ** 3,
  backIn: (t: number) => t * t * ((BACK + 1) * t - BACK),
  backOut: (t: number) => 1 + (t - 1) ** 2 * ((BACK + 1) * (t - 1) + BACK),
  bounceOut: (t: number): number => {
    const [n, d] = [7.5625, 2.75];
    if (t < 1 / d) return n * t * t;
    if (t < 2 / d) return n * (t - 1.5 / d) ** 2 + 0.75;
    if (t < 2.5 / d) return n * (t - 2.25 / d) ** 2 + 0.9375;
    return n * (t - 2.625 / d) ** 2 + 0.984375;
  },
  sineInOut: (t: number) => (1 - Math.cos(Math.PI * t)) / 2,
} as const;
export type Easing = keyof typeof EASINGS;

/** Numbers of `T` that a tween can change. */
type Numbers<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

interface Step {
  readonly seconds: number;
  /** Something else happens here than that the target changes. */
  readonly acts?: boolean;
  /** The target comes to another place. */
  readonly moves?: boolean;
  /** Called when the step begins; what it returns is called with 0 to 1 until it ends. */
  begin(): ((share: number) => void) | undefined;
}

let tweens: Tween<object>[] = [];

export class Tween<T extends object> {
  readonly target: T;
  /** Playback speed; 0 stands still. */
  speed = 1;
  #steps: Step[] = [];
  #index = 0;
  #elapsed = 0;
  #move: ((share: number) => void) | undefined;
  #begun = false;
  #rounds = 1;
  #owner: Node | undefined;
  #running = false;
  #stopped = false;
  /** How often it was begun, or led back to an earlier moment. */
  #starts = 0;
  #ended: (() => void)[] = [];

  constructor(target: T, owner?: Node) {
    this.target = target;
    this.#owner = owner;
  }

  /** To these values, from whatever they are when the step begins. */
  to(seconds: number, values: Numbers<T>, easing: Easing = 'linear'): this {
    return this.#change(seconds, values, easing, (_from, value) => value);
  }

  /** By these amounts. */
  by(seconds: number, values: Numbers<T>, easing: Easing = 'linear'): this {
    return this.#change(seconds, values, easing, (from, value) => from + value);
  }

  /** Along a curve from where the target is, by way of two handles. Only for things with a place. */
  along(seconds: number, points: readonly [Point, Point, Point], easing: Easing = 'linear'): this {
    const thing = this.target as unknown as Point;
    return this.#step(seconds, () => {
      const path = [{ x: thing.x, y: thing.y }, ...points] as const;
      const at = (axis: 'x' | 'y', t: number) => {
        const [a, b, c, d] = path;
        const u = 1 - t;
        return u ** 3 * a[axis] + 3 * u * u * t * b![axis] + 3 * u * t * t * c![axis] + t ** 3 * d![axis];
      };
      return share => {
        const t = EASINGS[easing](share);
        [thing.x, thing.y] = [at('x', t), at('y', t)];
      };
    });
  }

  wait(seconds: number): this {
    return this.#step(seconds, () => undefined);
  }

  call(act: () => void): this {
    return this.#step(0, () => void attempt(act), true);
  }

  set(values: Partial<T>): this {
    return this.#step(0, () => Object.assign(this.target, values) && undefined);
  }

  /** Several chains at once; goes on when the longest has ended. */
  together(...others: Tween<object>[]): this {
    const seconds = Math.max(...others.map(other => other.seconds));
    const begin = () => {
      for (const other of others) other.#rewind();
      let before = 0;
      return (share: number) => {
        const now = share * seconds;
        for (const other of others) other.#play(now - before);
        before = now;
      };
    };
    return this.#step(seconds, begin, true);
  }

  /** Plays the whole chain so many times. */
  repeat(times: number): this {
    this.#rounds = times;
    return this;
  }

  forever(): this {
    return this.repeat(Number.POSITIVE_INFINITY);
  }

  get seconds(): number {
    return this.#steps.reduce((sum, step) => sum + step.seconds, 0);
  }

  start(): this {
    if (this.#owner && !this.#owner.valid) return this;
    this.#rewind();
    this.#run();
    return this;
  }

  #run(): void {
    const one = this as unknown as Tween<object>;
    if (!tweens.includes(one)) tweens.push(one); // stopped in this frame it is still there
    this.#running = true;
    this.#stopped = false;
    this.#starts++;
    this.#owner?.own(this);
  }

  /** The remaining steps never happen. */
  stop(): void {
    this.#running = false;
    this.#stopped = true;
    this.#owner?.disown(this);
  }

  /** Resolves at the end of the chain. When the tween is stopped it never does. */
  done(): Promise<void> {
    return new Promise(resolve => this.#ended.push(resolve));
  }

  /**
   * Remembers how far it has come. The answer takes the target back there: what goes on for ever goes on, and what has an
   * end has reached it, without any of its calls.
   */
  remember(): () => void {
    const [index, elapsed, begun, move, speed] = [this.#index, this.#elapsed, this.#begun, this.#move, this.speed];
    return () => {
      if (this.isEndless) {
        [this.#index, this.#elapsed, this.#begun, this.#move, this.speed] = [index, elapsed, begun, move, speed];
        this.#run();
        return;
      }
      for (const [i, step] of this.#steps.entries()) {
        if (i < index || step.acts) continue;
        if (i === index && begun) move?.(1);
        else step.begin()?.(1);
      }
    };
  }

  get owner(): Node | undefined {
    return this.#owner;
  }
  /** It goes round and round. */
  get isEndless(): boolean {
    return this.#rounds === Number.POSITIVE_INFINITY;
  }

  /** Is to take its target to another place, once, and hasn't begun yet. */
  get isToMove(): boolean {
    const isNew = !this.#begun && this.#index === 0 && !this.isEndless;
    return isNew && this.#steps.some(step => step.moves);
  }

  /** @internal */
  get running(): boolean {
    return this.#running;
  }

  /** @internal */
  tick(seconds: number): void {
    if (!this.#running || (this.#owner && (!this.#owner.live || this.#owner.still))) return;
    if (!this.#play(seconds * this.speed)) return;
    this.stop();
    for (const resolve of this.#ended) resolve();
  }

  #rewind(): void {
    this.#stopped = false;
    this.#index = 0;
    this.#elapsed = 0;
    this.#begun = false;
  }

  /**
   * Goes on by that time; what one step leaves over goes into the next. True at the end of the chain. One that its own call begins
   * anew waits for the next frame, or this one might never end.
   */
  #play(seconds: number): boolean {
    let left = seconds;
    let rounds = 0;
    const starts = this.#starts;
    const isInterrupted = () => this.#stopped || this.#starts > starts; // by its own call
    while (this.#index < this.#steps.length) {
      const step = this.#steps[this.#index]!;
      if (!this.#begun) {
        this.#begun = true;
        this.#elapsed = 0;
        this.#move = step.begin();
        if (isInterrupted()) return false;
      }
      const rest = step.seconds - this.#elapsed;
      if (rest > left + HAIR) {
        this.#elapsed += left;
        this.#move?.(this.#elapsed / step.seconds);
        return false;
      }
      this.#move?.(1);
      if (isInterrupted()) return false;
      left = Math.max(0, left - rest);
      this.#index++;
      this.#begun = false;
      if (this.#index === this.#steps.length && this.#rounds > 1) {
        this.#rounds--;
        this.#index = 0;
        if (this.seconds <= 0 || ++rounds > 1000) return false;
      }
    }
    return true;
  }

  #step(seconds: number, begin: Step['begin'], acts = false, moves = false): this {
    this.#steps.push({ seconds: Math.max(0, seconds), begin, acts, moves });
    return this;
  }

  #change(seconds: number, values: Numbers<T>, easing: Easing, end: (from: number, value: number) => number): this {
    const target = this.target as Record<string, number>;
    const begin: Step['begin'] = () => {
      const changes = Object.entries(values as Record<string, number>).map(([name, value]) => {
        const from = target[name]!;
        return { name, from, to: end(from, value) };
      });
      return share => {
        const eased = EASINGS[easing](share);
        for (const { name, from, to } of changes) target[name] = share === 1 ? to : from + (to - from) * eased;
      };
    };
    return this.#step(seconds, begin, false, 'x' in values || 'y' in values);
  }
}

const isNode = (thing: object): thing is Node => 'worldMatrix' in thing;

/**
 * A chain for `target`. A node's chain stands still while the node
 * is inactive and ends with it; `owner` gives any other one a node.
 */
export function tween<T extends object>(
  target: T,
  owner: Node | undefined = isNode(target) ? target : undefined,
): Tween<T> {
  return new Tween(target, owner);
}

export function updateTweens(seconds: number): void {
  for (const one of [...tweens]) one.tick(seconds);
  tweens = tweens.filter(one => one.running);
}

/** The tweens that run now, by the node whose life they belong to. */
export function runningTweens(): ReadonlyMap<Node, readonly Tween<object>[]> {
  const found = new Map<Node, Tween<object>[]>();
  for (const one of tweens) {
    if (one.running && one.owner) found.set(one.owner, [...(found.get(one.owner) ?? []), one]);
  }
  return found;
}

export const aliveTweens = () => tweens.filter(one => one.running).length;

export function forgetTweens(): void {
  tweens = [];
}
