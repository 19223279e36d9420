// Sound basics: chance, curves, strokes, filters, a room, loudness.

/** Samples a second. */
export const RATE = 24000;
const TURN = 2 * Math.PI;

/** A sound that is ready to be written to a file. `loop` is its length in seconds if it can be repeated without a seam. */
export interface Sounding {
  readonly samples: Float32Array;
  readonly loop?: number;
}
/** Gives numbers from 0 to 1. */
export type Dice = () => number;
/** A number, or evenly spaced points above zero that are passed in turn. */
export type Curve = number | readonly number[];
/** Times a second, and how deep. */
export type Shake = readonly [rate: number, depth: number];

/** Chance that follows from the seed text, so that every build makes the same files. */
export function dice(seed: string): Dice {
  let a = 2166136261;
  for (const c of seed) a = Math.imul(a ^ c.codePointAt(0)!, 16777619);
  return () => {
    a = (a + 0x6d2b79f5) | 0;
    let t = Math.imul(a ^ (a >>> 15), 1 | a);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

/** The value of a curve at `x` from 0 to 1. */
export function along(points: Curve, x: number): number {
  if (typeof points === 'number') return points;
  const place = Math.min(x, 1) * (points.length - 1);
  const i = Math.min(points.length - 2, Math.floor(place));
  return points[i]! * (points[i + 1]! / points[i]!) ** (place - i);
}

const KEYS = 'c d ef g a b';
/** Pitch of a note: a4 is 440 Hz; c#5 and db5 are the same. */
export function hz(note: string): number {
  const [, key, sign, octave] = note.match(/^([a-g])([#b]?)(\d)$/) ?? [];
  if (!key) throw new Error(`"${note}" is no note: write them as a4, c#5 or eb4`);
  const steps = KEYS.indexOf(key) + (sign === '#' ? 1 : sign ? -1 : 0);
  return 440 * 2 ** (Number(octave) - 4 + (steps - 9) / 12);
}

type Partial = readonly [ratio: number, gain: number, sooner?: number];
const timbres = <Name extends string>(rows: Record<Name, readonly Partial[]>) => rows;
/** Partials: how many times the pitch, how loud, and how much sooner each dies away than the whole. */
const TIMBRES = timbres({
  sine: [[1, 1]],
  pipe: [
    [1, 1],
    [2, 0.22],
    [3, 0.1],
    [4, 0.03],
  ],
  string: [
    [1, 1],
    [2, 0.5, 0.5],
    [3, 0.3, 1],
    [4, 0.2, 1.6],
    [5, 0.12, 2.2],
    [6, 0.08, 3],
  ],
  brass: [1, 0.9, 0.75, 0.6, 0.46, 0.34, 0.24, 0.17, 0.12, 0.08].map((gain, i) => [i + 1, gain] as const),
  block: [
    [1, 1],
    [1.48, 0.5, 0.6],
    [2.63, 0.35, 1.5],
    [4.1, 0.16, 3],
  ],
  bar: [
    [1, 1],
    [3.93, 0.28, 2],
    [9.6, 0.1, 6],
  ],
  chime: [
    [1, 1],
    [2.01, 0.18, 0.4],
    [2.76, 0.3, 1],
    [5.4, 0.16, 2.5],
  ],
  bell: [
    [0.5, 0.4],
    [1, 1, 0.3],
    [1.19, 0.45, 0.5],
    [1.5, 0.3, 0.8],
    [2, 0.55, 0.8],
    [2.74, 0.35, 1.4],
    [4.1, 0.2, 2.4],
  ],
  glass: [
    [1, 1],
    [2.32, 0.7, 0.3],
    [4.25, 0.5, 0.8],
    [6.63, 0.3, 1.5],
  ],
  metal: [
    [1, 1],
    [1.41, 0.8, 0.2],
    [2.09, 0.7, 0.4],
    [2.83, 0.5, 0.8],
    [3.97, 0.4, 1.2],
  ],
  drum: [
    [1, 1],
    [1.59, 0.6, 0.8],
    [2.14, 0.45, 1.3],
    [2.92, 0.3, 2],
    [3.6, 0.2, 3],
  ],
});

const FILTERS = ['low', 'high', 'band'] as const;
type Filter = (typeof FILTERS)[number];

/**
 * One stroke `of` a timbre, of 'noise', or of 'ticks': `pitch` of them a second, never quite even, for creaking, crackling
 * and tearing. It rises for `attack` seconds, dies away (`fade` 0 is an organ, 4 a woodblock) and ends within `release` seconds.
 * `low`, `high` and `band` filter it at so many Hz.
 */
export interface Stroke extends Readonly<{ [kind in Filter]?: Curve }> {
  readonly of?: keyof typeof TIMBRES | 'noise' | 'ticks';
  readonly pitch?: Curve;
  readonly seconds?: number;
  readonly attack?: number;
  readonly release?: number;
  readonly fade?: number;
  readonly shake?: Shake;
  /** How narrow the filters are. */
  readonly q?: number;
}

function tone(out: Float32Array, partials: readonly Partial[], pitch: Curve, [rate, depth]: Shake): void {
  const ringing = partials.map(([ratio, gain, sooner = 0]) => ({
    ratio: ratio * TURN,
    gain,
    keep: Math.exp((-5 * sooner) / out.length),
  }));
  for (let i = 0, phase = 0; i < out.length; i++) {
    const step = (along(pitch, i / out.length) * (1 + depth * Math.sin((TURN * rate * i) / RATE))) / RATE;
    phase += step;
    for (const p of ringing) {
      if (step * p.ratio < 2.8) out[i]! += p.gain * Math.sin(phase * p.ratio); // higher ones would fold back
      p.gain *= p.keep;
    }
  }
}

function filter(samples: Float32Array, kind: Filter, cutoff: Curve, q = 0.7): Float32Array {
  for (let i = 0, s1 = 0, s2 = 0; i < samples.length; i++) {
    const g = Math.tan((Math.PI * Math.min(along(cutoff, i / samples.length), RATE * 0.45)) / RATE);
    const high = (samples[i]! - (g + 1 / q) * s1 - s2) / (1 + g * (g + 1 / q));
    const band = g * high + s1;
    const low = g * band + s2;
    s1 = g * high + band;
    s2 = g * band + low;
    samples[i] = kind === 'low' ? low : kind === 'high' ? high : band / q;
  }
  return samples;
}

export function stroke(layer: Stroke, random: Dice): Float32Array {
  const { of = 'sine', pitch = 440, seconds = 0.2, attack = 0.002, release = 0.004, fade = 2, shake = [0, 0] } = layer;
  const out = new Float32Array(Math.round(seconds * RATE));
  if (of === 'noise') {
    for (let i = 0; i < out.length; i++) out[i] = random() * 2 - 1;
  } else if (of === 'ticks') {
    const next = (i: number) => i + Math.ceil((RATE / along(pitch, i / out.length)) * (0.5 + random()));
    for (let i = 0; i < out.length; i = next(i)) out[i] = 0.5 + random();
  } else tone(out, TIMBRES[of], pitch, shake);
  for (const kind of FILTERS) if (layer[kind]) filter(out, kind, layer[kind], layer.q);
  return out.map((s, i) => {
    const t = i / RATE;
    const left = seconds - t;
    return s * Math.sin((Math.PI / 2) * Math.min(1, t / attack, left / release)) * (left / seconds) ** fade;
  });
}

/** Adds samples to a mix. What would stand past its end goes on at its start, so that loops have no seam. */
export function add(mix: Float32Array, samples: Float32Array, at: number, gain: number): void {
  let to = Math.round(at * RATE) % mix.length;
  for (const sample of samples) {
    mix[to]! += sample * gain;
    to = (to + 1) % mix.length;
  }
}

/** A small soft room: eight echoes that feed each other. A loop runs through it twice, so that its start hears its end. */
export function room(samples: Float32Array, amount: number, loop = false): Float32Array {
  const echoes = [509, 613, 727, 839, 953, 1069, 1187, 1301].map(length => ({
    line: new Float32Array(length),
    keep: 0.00018 ** (length / RATE),
    soft: 0,
  }));
  const out = new Float32Array(samples.length);
  for (let t = loop ? -out.length : 0, i = 0; t < out.length; t++, i++) {
    const dry = samples[i % out.length]!;
    let sum = 0;
    for (const e of echoes) {
      e.soft += (e.line[i % e.line.length]! - e.soft) * 0.6;
      sum += e.soft;
    }
    for (const e of echoes) e.line[i % e.line.length] = dry + (e.soft - sum / 4) * e.keep;
    if (t >= 0) out[t] = dry + (sum * amount) / 4;
  }
  return out;
}

/** Loudness in decibels of the loudest stretch, as a phone's small speaker gives it back: without the lows. */
export function loudness(samples: Float32Array, seconds = 0.2): number {
  const heard = filter(samples.slice(), 'high', 350);
  const span = Math.round(seconds * RATE);
  let sum = 0;
  let most = 0;
  for (let i = 0; i < heard.length; i++) {
    sum += heard[i]! ** 2 - (i < span ? 0 : heard[i - span]! ** 2);
    most = Math.max(most, sum);
  }
  return 10 * Math.log10(most / span + 1e-12);
}

/** Brings samples to a loudness; peaks are bent, never cut. */
export function balance(samples: Float32Array, decibels: number, seconds?: number): Float32Array {
  const gain = 10 ** ((decibels - loudness(samples, seconds)) / 20);
  return samples.map(s => {
    const size = Math.abs(s * gain);
    return Math.sign(s) * (size < 0.5 ? size : 0.5 + 0.35 * Math.tanh((size - 0.5) / 0.35));
  });
}
