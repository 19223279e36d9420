// The one source of chance. Tests give it a seed and get the same game every time.

let state = Date.now() >>> 0;

export function seed(value: number): void {
  state = value >>> 0;
}

/** A number from 0 up to but not including 1. */
export function random(): number {
  state = (state + 0x6d2b79f5) >>> 0;
  let t = state;
  t = Math.imul(t ^ (t >>> 15), t | 1);
  t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
  return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
}
