// Wall-clock time and the page's own timers. They go on while the engine is paused.

import { attempt } from './errors.ts';

interface Timer {
  readonly due: number;
  readonly act: () => void;
}

class Clock {
  #now = Date.now();
  #timers: Timer[] = [];

  /** Milliseconds since 1970. */
  now(): number {
    return this.#now;
  }

  /** Runs `act` after that many milliseconds, at the earliest on the next turn. Returns a way to cancel it. */
  after(milliseconds: number, act: () => void): () => void {
    const timer = { due: this.#now + milliseconds, act };
    this.#timers.push(timer);
    return () => {
      this.#timers = this.#timers.filter(other => other !== timer);
    };
  }

  wait(milliseconds: number): Promise<void> {
    return new Promise(resolve => this.after(milliseconds, resolve));
  }

  advance(milliseconds: number): void {
    this.#now += milliseconds;
    const due = this.#timers.filter(timer => timer.due <= this.#now).sort((a, b) => a.due - b.due);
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
    this.#now = now;
    this.#timers = [];
  }
}

export const clock = new Clock();
