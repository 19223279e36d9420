// Every effect of the game in a row each: a list of layers that play together. A layer is a stroke or is said; anything with a
// throat is said. Start from the ready strokes below. Good sounds lie between 400 and 4000 Hz: phones swallow the rest.
// Loudness is set for you; `quiet` is for what is heard all the time.
import {
  add,
  balance,
  type Curve,
  type Dice,
  dice,
  hz,
  RATE,
  room,
  type Sounding,
  type Stroke,
  stroke,
} from './synth.ts';
import { type Throat, utter } from './voice.ts';

interface Timing {
  /** Seconds into the sound. */
  readonly at?: number;
  /** The layer is heard once for each note, or so many `times`, `every` so many seconds. */
  readonly notes?: string;
  readonly times?: number;
  readonly every?: number;
  /** 0 to 1: how uneven the repeats are. */
  readonly loose?: number;
  readonly gain?: number;
}
/** For the whole sound, in any of its layers. */
interface Whole {
  /** Puts it in a room. */
  readonly echo?: number;
  /** Decibels taken off. */
  readonly quiet?: number;
  /** Makes a seamless loop of so many whole seconds, through which layers without `seconds` hum on. */
  readonly loop?: number;
}
/** Syllables with the same melody each, every next one `fall` times as high. */
interface Said extends Throat {
  readonly say: string;
  readonly pitch: Curve;
  readonly seconds: number;
  readonly fall?: number;
}
type Layer = Timing & Whole & (Said | (Stroke & { readonly say?: never }));

const TOCK: Stroke = { of: 'block', pitch: 560, seconds: 0.09 };
const THUD: Stroke = { of: 'drum', pitch: 290, seconds: 0.16 };
const BLIP: Stroke = { pitch: [480, 1250], seconds: 0.07 };
const PUFF: Stroke = { of: 'noise', band: 1300, seconds: 0.09 };
const CREAK: Stroke = { of: 'ticks', pitch: [38, 80, 52], q: 7, attack: 0.15, fade: 0.3 };
const HORN: Stroke = { of: 'brass', attack: 0.02, low: 2200 };

const table = <Name extends string>(rows: Record<Name, readonly Layer[]>) => rows;
export const SOUNDS = table({
  // touching things
  click: [{ ...TOCK, pitch: 930, seconds: 0.07, fade: 3, quiet: 5 }],
  nudge: [
    { ...TOCK, pitch: 380, quiet: 7 },
    { ...TOCK, pitch: 330, at: 0.1, gain: 0.6 },
  ],
  pick: [{ ...BLIP, pitch: [480, 1000], quiet: 4 }],
  put: [
    { ...BLIP, pitch: [800, 380] },
    { ...TOCK, gain: 0.5, quiet: 4 },
  ],
  pop: [
    { ...BLIP, pitch: [380, 1400] },
    { ...PUFF, seconds: 0.02, gain: 0.4 },
  ],
  page: [{ of: 'noise', band: [1600, 4200, 2400], seconds: 0.28, attack: 0.12, fade: 1, quiet: 4 }],
  swipe: [{ of: 'noise', band: [700, 2800, 1100], q: 1.5, seconds: 0.3, attack: 0.14, fade: 1, quiet: 2 }],
  zip: [
    { pitch: [420, 2300], seconds: 0.17, attack: 0.03, fade: 1, gain: 0.5 },
    { of: 'noise', band: [900, 5000], q: 2, seconds: 0.22, attack: 0.06 },
  ],
  drop: [
    { pitch: [1700, 560], seconds: 0.34, attack: 0.03, fade: 0.4, gain: 0.5, shake: [14, 0.02] },
    { ...BLIP, at: 0.36 },
  ],
  box: [THUD, TOCK, PUFF],
  bubbles: [{ ...BLIP, times: 2, every: 0.13, loose: 0.2 }],
  boing: [{ of: 'string', pitch: [320, 620, 560], seconds: 0.75, shake: [13, 0.16], fade: 1.5, low: [4500, 1800] }],
  sparkle: [
    { of: 'chime', notes: 'e6 g6 b6 e7 d7 g6 b6 e7', every: 0.06, loose: 0.6, seconds: 0.5, echo: 0.3, quiet: 3 },
  ],
  // marks and rewards
  done: [{ of: 'bar', notes: 'g5 c6', every: 0.09, seconds: 0.45, echo: 0.2 }],
  right: [{ of: 'chime', notes: 'e5 g5 c6 e6', every: 0.075, seconds: 0.7, echo: 0.25 }],
  wrong: [{ ...HORN, notes: 'eb4 a3', every: 0.17, seconds: 0.24, fade: 0.5, low: [1500, 500] }],
  win: [
    { ...HORN, notes: 'c5 c5 c5 g5', every: 0.13, seconds: 0.16, fade: 0.6, gain: 0.35, echo: 0.25 },
    { ...HORN, notes: 'e5 g5 c6', every: 0, at: 0.52, seconds: 1.1, fade: 1, low: [2600, 1100], gain: 0.25 },
    { of: 'chime', notes: 'c6 e6 g6 c7 g6 e6 c7', every: 0.1, at: 0.55, seconds: 0.6, gain: 0.4 },
  ],
  lose: [
    {
      ...HORN,
      notes: 'd4 c#4 c4',
      every: 0.36,
      seconds: 0.33,
      attack: 0.04,
      fade: 0.3,
      low: [450, 1700, 500],
      q: 2,
      echo: 0.15,
    },
    {
      ...HORN,
      pitch: [247, 240, 225],
      at: 1.08,
      seconds: 1.1,
      attack: 0.05,
      fade: 0.7,
      low: [450, 1700, 900, 400],
      q: 2,
      shake: [5.5, 0.025],
    },
  ],
  star: [{ of: 'chime', notes: 'c6 g6', every: 0.08, seconds: 0.8, echo: 0.3 }],
  coin: [{ of: 'metal', pitch: 2150, times: 2, every: 0.07, loose: 0.3, seconds: 0.35, quiet: 3 }],
  coins: [{ of: 'metal', pitch: 2150, times: 11, every: 0.07, loose: 0.5, seconds: 0.3, quiet: 3 }],
  gift: [BLIP, { of: 'bar', notes: 'c5 e5 g5 b5 c6 e6', at: 0.1, every: 0.07, seconds: 0.4, echo: 0.25 }],
  flower: [{ of: 'string', notes: 'g6 e6 d6 c6 a5 g5 e5', every: 0.08, seconds: 0.6, echo: 0.3 }],
  applause: [
    { of: 'noise', band: 1350, q: 1.4, times: 150, every: 0.012, loose: 1, seconds: 0.06, fade: 3, echo: 0.2 },
  ],
  countdown: [
    { of: 'bar', notes: 'g5 g5 g5', every: 1, seconds: 0.4 },
    { of: 'bell', notes: 'g5', at: 3, seconds: 1 },
  ],
  danger: [
    { ...HORN, notes: 'c4 c4', every: 0.2, seconds: 0.2, echo: 0.3 },
    { ...HORN, notes: 'f#3 c4 f#4', every: 0, at: 0.4, seconds: 1.1, fade: 1 },
  ],
  jumpscare: [
    { ...HORN, pitch: [620, 930], times: 5, every: 0.004, loose: 0.35, seconds: 0.75, fade: 0.8, low: 4000, echo: 0.3 },
    THUD,
  ],
  // blows and breakages
  hit: [
    { ...THUD, pitch: [460, 240] },
    { ...TOCK, pitch: 860 },
    { ...PUFF, seconds: 0.05 },
  ],
  slap: [
    { ...PUFF, band: [2400, 1300], fade: 3 },
    { ...THUD, pitch: 480, seconds: 0.06, gain: 0.4 },
  ],
  fight: [
    { ...THUD, pitch: [460, 240], times: 8, every: 0.15, loose: 0.6 },
    { ...PUFF, times: 12, loose: 0.9 },
    { ...TOCK, times: 5, every: 0.24, loose: 0.8 },
  ],
  crash: [
    { of: 'noise', low: [5000, 400], seconds: 0.6 },
    { of: 'metal', pitch: 520, times: 6, every: 0.07, loose: 0.8, seconds: 0.3, gain: 0.4 },
    THUD,
  ],
  boom: [
    { of: 'noise', low: [4000, 300], seconds: 1.1, gain: 2, echo: 0.3 },
    { ...THUD, pitch: [260, 120], seconds: 0.6 },
  ],
  glass: [
    { of: 'noise', high: 3000, seconds: 0.1, gain: 0.7 },
    { of: 'glass', pitch: 2300, times: 16, every: 0.032, loose: 0.9, seconds: 0.22, gain: 0.5 },
  ],
  planks: [
    { ...CREAK, band: 1100, seconds: 0.35, gain: 4 },
    { ...TOCK, times: 6, at: 0.38, loose: 0.8 },
    { ...PUFF, times: 3, at: 0.38, every: 0.15 },
  ],
  hammer: [
    { ...TOCK, times: 4, every: 0.3, loose: 0.05 },
    { of: 'metal', pitch: 1500, times: 4, every: 0.3, loose: 0.05, seconds: 0.12, gain: 0.25 },
  ],
  chop: [
    { of: 'noise', band: [900, 2400], seconds: 0.13, attack: 0.1, fade: 0.3, gain: 0.4 },
    { ...TOCK, pitch: 470, at: 0.13 },
    { ...PUFF, at: 0.13 },
  ],
  scratch: [
    {
      of: 'ticks',
      pitch: [260, 420],
      band: [2100, 3000],
      q: 1.2,
      times: 3,
      every: 0.17,
      loose: 0.15,
      seconds: 0.15,
      attack: 0.03,
      fade: 0.7,
    },
  ],
  shot: [
    { of: 'noise', low: [6000, 700], seconds: 0.22, fade: 3 },
    { ...THUD, pitch: [480, 200], gain: 0.6 },
  ],
  // house and street
  knock: [
    { ...THUD, pitch: 330, times: 3, every: 0.19, loose: 0.08 },
    { ...TOCK, pitch: 640, times: 3, every: 0.19, loose: 0.08 },
  ],
  door: [
    { ...CREAK, band: [900, 1300, 1000], seconds: 0.65, gain: 6 },
    { ...THUD, at: 0.68, gain: 0.7 },
    { ...TOCK, at: 0.68, gain: 0.7 },
  ],
  bell: [{ of: 'chime', notes: 'e5 c5', every: 0.42, seconds: 1.2, echo: 0.2 }],
  phone: [{ of: 'bell', pitch: 1250, times: 24, every: 0.05, seconds: 0.16, loop: 2 }],
  clock: [{ ...TOCK, notes: 'f6 c6', every: 0.5, seconds: 0.05, loop: 1, quiet: 6 }],
  alarm: [
    {
      of: 'pipe',
      pitch: [620, 1050],
      times: 2,
      every: 0.5,
      seconds: 0.45,
      attack: 0.03,
      release: 0.05,
      fade: 0,
      loop: 1,
    },
  ],
  camera: [
    { ...PUFF, band: 2800, times: 2, every: 0.11, seconds: 0.035 },
    { ...TOCK, pitch: 1500, times: 2, every: 0.11, seconds: 0.04, gain: 0.5 },
  ],
  smoke: [
    { of: 'noise', low: [3500, 300], seconds: 0.55, attack: 0.03 },
    { pitch: [700, 180], seconds: 0.2, gain: 0.3 },
  ],
  steps: [
    { ...THUD, times: 6, every: 0.2, loose: 0.15, seconds: 0.07 },
    { ...PUFF, times: 6, every: 0.2, loose: 0.15, seconds: 0.05, quiet: 3 },
  ],
  car: [
    {
      of: 'brass',
      pitch: [150, 260, 205, 340],
      seconds: 1.6,
      attack: 0.1,
      fade: 0.6,
      low: [1600, 2800],
      shake: [21, 0.03],
    },
    { ...PUFF, seconds: 1.6, attack: 0.2 },
  ],
  train: [
    { ...PUFF, times: 8, every: 0.25, seconds: 0.2, loop: 2 },
    { of: 'pipe', notes: 'd5 f5 ab5', every: 0, seconds: 0.9, attack: 0.06, gain: 0.2 },
  ],
  electric: [
    { of: 'ticks', pitch: 95, band: 2200, seconds: 0.7, fade: 0.4 },
    { of: 'ticks', pitch: [900, 300], band: 3500, times: 4, every: 0.15, loose: 0.8 },
  ],
  heart: [
    { ...THUD, pitch: [340, 200], times: 2, every: 0.24, gain: 0.7, loop: 1 },
    { of: 'noise', low: 1100, times: 2, every: 0.24, seconds: 0.08 },
  ],
  crunch: [{ of: 'ticks', pitch: 420, band: 1800, times: 4, every: 0.24, loose: 0.3, seconds: 0.13 }],
  // weather, water, fire
  thunder: [
    { of: 'noise', low: [8000, 900], seconds: 0.25, fade: 3, echo: 0.4 },
    { of: 'noise', low: [1800, 350], times: 5, every: 0.2, loose: 0.8, seconds: 0.8 },
  ],
  splash: [
    { of: 'noise', band: [500, 2600, 1200], seconds: 0.6, attack: 0.03, fade: 1.5 },
    { ...BLIP, times: 9, at: 0.12, every: 0.06, loose: 0.8, gain: 0.5 },
  ],
  pour: [
    { ...BLIP, pitch: [560, 1050], times: 40, every: 0.035, loose: 0.9 },
    { of: 'noise', band: 1800, seconds: 1.5, attack: 0.1, fade: 0.3, gain: 0.15 },
  ],
  rain: [
    { of: 'ticks', pitch: 700, band: 3200, q: 0.6, loop: 3, quiet: 6 },
    { of: 'noise', band: 2000, gain: 0.08 },
  ],
  wind: [{ of: 'noise', band: [380, 800, 450, 1000, 380], q: 4, loop: 4, quiet: 4 }],
  fire: [
    { of: 'ticks', pitch: 22, band: 1900, gain: 2, loop: 3, quiet: 4 },
    { of: 'noise', low: 900, gain: 0.15 },
  ],
  // people
  laugh: [{ say: 'ha ha ha ha ha', pitch: [330, 250], fall: 0.95, seconds: 0.95, size: 0.85 }],
  cry: [
    {
      say: 'ua ha ua ha',
      pitch: [430, 560, 400],
      fall: 0.95,
      seconds: 1.9,
      size: 0.78,
      tremble: [8, 0.06],
      breath: 0.1,
    },
  ],
  girlCry: [
    { say: 'u hu hu ue', pitch: [480, 400], fall: 0.96, seconds: 1.7, size: 0.8, tremble: [9, 0.05], breath: 0.15 },
  ],
  scream: [{ say: 'ia', pitch: [600, 950, 880, 700], seconds: 0.95, size: 0.78, tremble: [11, 0.04], echo: 0.2 }],
  snore: [
    { say: 'oa', pitch: [95, 125], seconds: 1.1, rough: 0.7, breath: 0.3 },
    { say: 'hu', at: 1.2, pitch: 250, seconds: 0.7, breath: 0.97 },
  ],
  haunt: [{ say: 'uou', pitch: [260, 420, 300, 240], seconds: 2, breath: 0.3, tremble: [5, 0.05], echo: 0.6 }],
  growl: [{ say: 'eoa', pitch: [85, 110, 75], seconds: 1.1, size: 1.15, rough: 0.7, breath: 0.15 }],
  // animals
  cat: [{ say: 'miau', pitch: [560, 760, 700, 480], seconds: 0.75, size: 0.62, breath: 0.05 }],
  dog: [
    {
      say: 'bau',
      pitch: [420, 520, 270],
      times: 2,
      every: 0.34,
      loose: 0.1,
      seconds: 0.18,
      size: 0.85,
      rough: 0.35,
      breath: 0.2,
    },
  ],
  pig: [
    {
      say: 'oin',
      pitch: [150, 230, 160],
      times: 3,
      every: 0.3,
      loose: 0.3,
      seconds: 0.2,
      size: 0.85,
      rough: 0.8,
      breath: 0.4,
    },
  ],
  cow: [{ say: 'muea', pitch: [165, 215, 205, 150], seconds: 1.3, size: 1.12, rough: 0.3 }],
  sheep: [
    { say: 'me', pitch: [330, 350, 300], seconds: 0.95, size: 0.72, tremble: [8, 0.09], rough: 0.35, breath: 0.1 },
  ],
  hen: [{ say: 'go go go go dae', pitch: [420, 560, 420], fall: 1.05, seconds: 1.1, size: 0.6, rough: 0.3 }],
  duck: [{ say: 'gae', pitch: [290, 250], times: 3, every: 0.3, loose: 0.15, seconds: 0.2, size: 0.72, rough: 0.6 }],
});
export type SoundName = keyof typeof SOUNDS;

const scale = (curve: Curve, by: number): Curve => (typeof curve === 'number' ? curve * by : curve.map(v => v * by));

function say({ say: words, pitch, seconds, fall = 1, ...throat }: Said, random: Dice): Float32Array {
  const sounds = words.split(' ');
  const syllable = (sound: string, i: number) => ({
    sound,
    seconds: seconds / sounds.length,
    pitch: scale(pitch, fall ** i),
  });
  return utter(sounds.map(syllable), throat, random);
}

function play({ at = 0, notes, times = 1, every = 0.1, loose = 0, gain = 1, ...layer }: Layer, random: Dice) {
  const pitches = notes?.split(' ').map(hz) ?? Array<undefined>(times).fill(undefined);
  return pitches.map((note, i) => {
    const other = 1 + loose * (random() - 0.5);
    const pitch = note ?? scale(layer.pitch ?? 440, other);
    const start = Math.max(0, at + every * (i + loose * (random() - 0.5)));
    const loud = gain * (1 - 0.7 * loose * random());
    const samples =
      layer.say === undefined
        ? stroke({ ...layer, pitch, ...(layer.band && { band: scale(layer.band, other) }) }, random)
        : say({ ...layer, pitch }, random);
    return { at: start, gain: loud, samples };
  });
}

export function sound(name: SoundName): Sounding {
  const layers: readonly Layer[] = SOUNDS[name];
  const random = dice(name);
  const { loop, echo, quiet = 0 }: Whole = Object.assign({}, ...layers);
  const hum = loop && { seconds: loop * 1.25, attack: loop / 4, release: loop / 4, fade: 0 };
  const strokes = layers.flatMap(layer => play(layer.seconds ? layer : { ...hum, ...layer }, random));
  const end = loop ?? Math.max(...strokes.map(s => s.at + s.samples.length / RATE)) + (echo ? 0.4 : 0);
  const mix = new Float32Array(Math.ceil(end * RATE));
  for (const { at, gain, samples } of strokes) add(mix, samples, at, gain);
  return { samples: balance(echo ? room(mix, echo, !!loop) : mix, -18 - quiet), loop };
}
