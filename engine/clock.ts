// The date, and timers that go on while the engine is paused. The date is the device's at the moment it is asked for;
// timers count the time of frames, so nobody has waited while the game was away.

import { attempt } from './errors.ts';

interface Timer {
  readonly due: number;
  readonly act: () => void;
}

/** Nothing was heard of some work: neither that it is done nor that it failed. */
export class Silence extends Error {}

class Clock {
  /** The device's own date, put in from outside. Without one, as in tests, frames move the date. */
  device: (() => number) | undefined;
  #date = Date.now();
  #elapsed = 0;
  #timers: Timer[] = [];

  /** Milliseconds since 1970. */
  now(): number {
    return this.device?.() ?? this.#date;
  }

  /** Milliseconds of all frames so far: the same for everybody in a frame. */
  get elapsed(): number {
    return this.#elapsed;
  }

  /** Runs `act` after that many milliseconds, at the earliest on the next turn. Returns a way to cancel it. */
  after(milliseconds: number, act: () => void): () => void {
    const timer = { due: this.#elapsed + milliseconds, act };
    this.#timers.push(timer);
    return () => {
      this.#timers = this.#timers.filter(other => other !== timer);
    };
  }

  wait(milliseconds: number): Promise<void> {
    return new Promise(resolve => this.after(milliseconds, resolve));
  }

  /** The result of some work; it fails when it is silent for longer than that. */
  async within<T>(milliseconds: number, work: Promise<T>): Promise<T> {
    let calm = () => {};
    const silence = new Promise<never>((_, fail) => {
      calm = this.after(milliseconds, () => fail(new Silence('no answer')));
    });
    try {
      return await Promise.race([work, silence]);
    } finally {
      calm();
    }
  }

  advance(milliseconds: number): void {
    this.#date += milliseconds;
    this.#elapsed += milliseconds;
    const due = this.#timers.filter(timer => timer.due <= this.#elapsed).sort((a, b) => a.due - b.due);
    for (const timer of due) {
      if (!this.#timers.includes(timer)) continue; // cancelled by an earlier one
      this.#timers = this.#timers.filter(other => other !== timer);
      attempt(timer.act);
    }
  }

  pending(): number {
    return this.#timers.length;
  }

  /** Sets the time and forgets all timers. */
  reset(now = Date.now()): void {
    this.#date = now;
    this.#timers = [];
  }
}

export const clock = new Clock();
