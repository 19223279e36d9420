// The one source of chance. Tests give it a seed and get the same game every time.

/** Numbers from 0 up to but not including 1: the same ones for the same seed. */
export function chances(seed: number): () => number {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let t = state;
    t = Math.imul(t ^ (t >>> 15), t | 1);
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

let next = chances(Date.now());

export function seed(value: number): void {
  next = chances(value);
}

/** A number from 0 up to but not including 1. */
export const random = (): number => next();
