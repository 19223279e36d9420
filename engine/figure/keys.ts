// Values that change with time, from key to key.

import type { KeyFile } from './format.ts';

/** The places that pull at the way to the next key: for each value a share of the time and a value, twice. */
type Bend = readonly number[] | 'stepped' | undefined;

/** How close to thirds of the time the places may be for a way whose time runs evenly. */
const EVEN = 0.002;
const HALVINGS = 22;

const cubic = (a: number, b: number, c: number, d: number, t: number) => {
  const rest = 1 - t;
  return rest * rest * rest * a + 3 * rest * t * (rest * b + t * c) + t * t * t * d;
};

/** How far along a curve a share of its time is. */
function along(first: number, second: number, share: number): number {
  if (Math.abs(first - 1 / 3) < EVEN && Math.abs(second - 2 / 3) < EVEN) return share;
  let [low, high] = [0, 1];
  for (let i = 0; i < HALVINGS; i++) {
    const middle = (low + high) / 2;
    if (cubic(0, first, second, 1, middle) < share) low = middle;
    else high = middle;
  }
  return (low + high) / 2;
}

export class Keys {
  readonly #times: readonly number[];
  readonly #width: number;
  readonly #values: readonly (readonly number[])[];
  readonly #bends: readonly Bend[];

  /** `isOld` tells the curves of 3.8 and before, which are counted in shares of the way. */
  constructor(keys: readonly KeyFile[], values: readonly (readonly number[])[], isOld: boolean) {
    this.#times = keys.map(key => key.time ?? 0);
    this.#values = values;
    this.#width = values[0]?.length ?? 0;
    this.#bends = keys.map((key, i) => {
      const { curve, c2 = 0, c3 = 1, c4 = 1 } = key;
      if (curve === undefined || i === keys.length - 1) return undefined;
      if (curve === 'stepped') return curve;
      const [from, to] = [this.#times[i]!, this.#times[i + 1]!];
      const [a, b] = [values[i]!, values[i + 1]!];
      if (isOld || typeof curve === 'number') {
        const [x1 = 0, y1 = 0, x2 = 1, y2 = 1] = typeof curve === 'number' ? [curve, c2, c3, c4] : curve;
        return a.flatMap((start, k) => [x1, start + (b[k]! - start) * y1, x2, start + (b[k]! - start) * y2]);
      }
      return curve.map((number, k) => (k % 2 ? number : (number - from) / (to - from || 1)));
    });
  }

  #at(time: number): number {
    let [low, high] = [0, this.#times.length];
    while (low < high) {
      const middle = (low + high) >> 1;
      if (this.#times[middle]! <= time) low = middle + 1;
      else high = middle;
    }
    return low - 1;
  }

  /** Writes the values of a moment into `into`, and tells which key holds then: before the first one it is -1. */
  read(time: number, into: number[]): number {
    const i = this.#at(time);
    if (i < 0) return i;
    const [a, b, bend] = [this.#values[i]!, this.#values[i + 1], this.#bends[i]];
    const share = b && bend !== 'stepped' ? (time - this.#times[i]!) / (this.#times[i + 1]! - this.#times[i]!) : 0;
    for (let k = 0; k < this.#width; k++) {
      const start = a[k]!;
      if (share === 0) into[k] = start;
      else if (bend === undefined) into[k] = start + (b![k]! - start) * share;
      else {
        const at = along(bend[k * 4] as number, bend[k * 4 + 2] as number, share);
        into[k] = cubic(start, bend[k * 4 + 1] as number, bend[k * 4 + 3] as number, b![k]!, at);
      }
    }
    return i;
  }
}
