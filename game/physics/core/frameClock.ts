// Part of a physics engine that is meant to be whole, whatever the game calls of it.

const FRAME = 1000 / 60;
/** Sums of frame times miss the exact moment by a hair. */
const HAIR = 1e-4;

/**
 * Calls back sixty times a second, however fast the display is: the same world comes to the same end in the same time on
 * every machine. Whoever owns the world tells it how much time has passed.
 */
export class FrameClock {
  #time = 0;
  #left = 0;
  #requests = 0;
  #pending: { readonly request: number; tick(milliseconds: number): void } | undefined;

  /** Calls `tick` with the next frame. One at a time can wait for it. */
  request(tick: (milliseconds: number) => void): number {
    this.#pending = { request: ++this.#requests, tick };
    return this.#requests;
  }
  cancel(request: number): void {
    if (this.#pending?.request === request) this.#pending = undefined;
  }

  advance(seconds: number): void {
    this.#left += seconds * 1000;
    while (this.#left >= FRAME - HAIR) {
      this.#left -= FRAME;
      this.#time += FRAME;
      const next = this.#pending;
      this.#pending = undefined;
      next?.tick(this.#time);
    }
  }
}
