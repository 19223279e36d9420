// A mouth: a buzzing throat, some breath, and resonances that wander from vowel to vowel. It speaks no language.
import { along, balance, type Curve, type Dice, dice, RATE, room, type Shake, type Sounding } from './synth.ts';

type Resonances = readonly [number, number, number];

/** Resonances in Hz of a grown man; smaller heads have higher ones. */
const VOWELS: Readonly<Record<string, Resonances>> = {
  a: [780, 1250, 2550],
  e: [500, 1500, 2500],
  o: [480, 900, 2450],
  i: [290, 2250, 2950],
  u: [320, 760, 2350],
};

interface Start {
  /** Seconds that the mouth stands at `from`. */
  readonly lead: number;
  readonly from?: Resonances;
  /** How loud the throat and the hiss are, and where the hiss lies in Hz. */
  readonly voice: number;
  readonly hiss?: number;
  readonly at?: number;
}
/** How a syllable starts. */
const STARTS: Readonly<Record<string, Start>> = {
  '': { lead: 0.015, voice: 0.55 },
  m: { lead: 0.055, voice: 0.4, from: [260, 1000, 2200] },
  n: { lead: 0.05, voice: 0.4, from: [260, 1600, 2600] },
  l: { lead: 0.04, voice: 0.5, from: [350, 1250, 2700] },
  b: { lead: 0.03, voice: 0.06, from: [250, 800, 2200], hiss: 0.06, at: 900 },
  d: { lead: 0.03, voice: 0.06, from: [250, 1750, 2700], hiss: 0.1, at: 3800 },
  g: { lead: 0.035, voice: 0.05, from: [250, 1950, 2300], hiss: 0.1, at: 2000 },
  h: { lead: 0.05, voice: 0.05, hiss: 0.16, at: 1500 },
  j: { lead: 0.05, voice: 0.05, from: [280, 2100, 2900], hiss: 0.16, at: 4200 },
  s: { lead: 0.07, voice: 0.02, from: [300, 1500, 2600], hiss: 0.14, at: 5200 },
};

export interface Throat {
  /** Of the head; 1 is a grown man. */
  readonly size?: number;
  /** 0 to 1. */
  readonly breath?: number;
  readonly rough?: number;
  readonly tremble?: Shake;
}
interface Person extends Throat {
  /** Hz. */
  readonly pitch: number;
  readonly pace?: number;
  /** Puts the voice in a room. */
  readonly echo?: number;
}
const people = <Name extends string>(rows: Record<Name, Person>) => rows;
/** Named as the bodies are. */
export const VOICES = people({
  man: { pitch: 145, size: 0.97 },
  woman: { pitch: 250, size: 0.84, breath: 0.05 },
  boy: { pitch: 275, size: 0.76 },
  girl: { pitch: 310, size: 0.73, breath: 0.04 },
  baby: { pitch: 380, size: 0.66, pace: 0.85, breath: 0.06 },
  oldMan: { pitch: 165, size: 0.95, pace: 0.85, breath: 0.12, rough: 0.15, tremble: [6, 0.035] },
  oldWoman: { pitch: 230, size: 0.86, pace: 0.85, breath: 0.12, rough: 0.12, tremble: [6.5, 0.04] },
  ghost: { pitch: 215, size: 0.9, pace: 0.8, breath: 0.35, tremble: [4.5, 0.05], echo: 0.5 },
  zombie: { pitch: 98, size: 1.02, pace: 0.75, breath: 0.15, rough: 0.6 },
  monster: { pitch: 92, size: 1.25, pace: 0.85, rough: 0.45, echo: 0.15 },
});
export type VoiceName = keyof typeof VOICES;

/** The effect of a mood on a voice: pitch and pace are factors, `range` is how far the melody swings. */
interface Feeling extends Pick<Throat, 'breath' | 'rough' | 'tremble'> {
  readonly pitch?: number;
  readonly pace?: number;
  readonly range?: number;
}
const feelings = <Name extends string>(rows: Record<Name, Feeling>) => rows;
/** Named as the faces are. */
export const MOODS = feelings({
  neutral: {},
  happy: { pitch: 1.08, range: 1.25 },
  joy: { pitch: 1.15, range: 1.45, pace: 1.1 },
  sad: { pitch: 0.92, range: 0.6, pace: 0.85, breath: 0.08 },
  cry: { pitch: 1.15, pace: 0.85, breath: 0.1, tremble: [8, 0.06] },
  angry: { pitch: 1.05, range: 1.35, pace: 1.15, rough: 0.25 },
  scared: { pitch: 1.2, pace: 1.15, breath: 0.12, tremble: [9, 0.035] },
  smug: { pitch: 0.96, range: 1.4, pace: 0.9 },
  sleepy: { pitch: 0.86, range: 0.5, pace: 0.75, breath: 0.15 },
  love: { pitch: 1.08, range: 1.2, pace: 0.9, breath: 0.15 },
  shocked: { pitch: 1.2, range: 1.4 },
  dizzy: { range: 1.2, pace: 0.8, tremble: [3, 0.09] },
  kiss: { pitch: 1.1, range: 1.2, pace: 0.85, breath: 0.2 },
  asleep: { pitch: 0.8, range: 0.4, pace: 0.7, breath: 0.3 },
  worried: { pitch: 1.06, range: 0.8, breath: 0.08, tremble: [6, 0.02] },
  bored: { pitch: 0.9, range: 0.35, pace: 0.85 },
  shy: { pitch: 1.1, range: 0.7, pace: 0.9, breath: 0.2 },
  wink: { pitch: 1.08, range: 1.4 },
  evil: { pitch: 0.85, range: 1.3, pace: 0.85, rough: 0.3 },
  disgusted: { pitch: 0.95, range: 1.3, pace: 0.9, rough: 0.15 },
  sick: { pitch: 0.9, range: 0.6, pace: 0.8, breath: 0.15, rough: 0.15 },
  cold: { pitch: 1.08, range: 0.8, breath: 0.12, tremble: [11, 0.06] },
  hungry: { pitch: 0.95, range: 0.8, pace: 0.85, breath: 0.1 },
});
export type MoodName = keyof typeof MOODS;

/** The mark after a phrase gives its melody, and the rest that follows in syllables. */
const MARKS: readonly (readonly [marks: RegExp, tune: Curve, rest: number])[] = [
  [/^[！!]/, [1.15, 1.2, 0.92], 1.2],
  [/^[？?～~]/, [1.05, 0.95, 1, 1.3], 1.2],
  [/^[…—]/, [1, 0.9, 0.8], 1.6],
  [/^[。.]/, [1.12, 1, 0.84], 1.2],
  [/^/, [1.1, 1.02, 0.98], 0.7],
];
const TONES = [
  [1.07, 1.08],
  [0.93, 1.1],
  [0.96, 0.86, 0.97],
  [1.12, 0.87],
];
const ONSETS = [...'mmnllbbddgghjjs', '', ''];
const RHYMES = 'a a o e i i u ai ao ei ou ia iao ie ua uo ui an en in ian'.split(' ');
/** A few characters sound nearly as they do: the listener catches "you", "mama" and the laughs, and imagines the rest. */
const KNOWN = new Map(
  [
    ...`我uo你ni的de了le不bu好hao来lai老lao妈ma爸ba爷ie奶nai哥ge姐jie弟di妹mei吗ma吧ba呢ne呀ia啦la
      啊a哦o哎ai哇ua喂uei嗯en哈ha呵he嘿hei嘻hi呜u喵miau汪uan`.matchAll(/(\p{Script=Han})([a-z]+)/gu),
  ].map(([, char, sound]) => [char!, sound!]),
);

/** Seconds between syllables that can still be told apart. */
const FASTEST = 0.125;
const USUAL = 0.2;

const pick = <T>(list: readonly T[], random: Dice): T => list[Math.floor(random() * list.length)]!;

/** A character always sounds the same, so that names and refrains are recognised. */
function spoken(char: string) {
  const own = dice(char);
  return { sound: KNOWN.get(char) ?? pick(ONSETS, own) + pick(RHYMES, own), tone: pick(TONES, own) };
}

/** Babble for a line that is shown for some seconds. Long lines skip syllables rather than rattle. */
export function speech(line: string, voice: VoiceName, mood: MoodName = 'neutral', seconds = 60): Sounding {
  const person: Person = VOICES[voice];
  const feeling: Feeling = MOODS[mood];
  const pace = (person.pace ?? 1) * (feeling.pace ?? 1);
  const base = person.pitch * (feeling.pitch ?? 1);
  const throat: Throat = {
    size: person.size,
    tremble: feeling.tremble ?? person.tremble,
    breath: Math.max(person.breath ?? 0.02, feeling.breath ?? 0.02),
    rough: Math.max(person.rough ?? 0.02, feeling.rough ?? 0.02),
  };

  const text = /[\p{L}\p{N}]/u.test(line) ? line : `嗯${line}`;
  const phrases = [...`${text}。`.matchAll(/([^，。！？…,、:：;；.!?～~—]+)([^\p{L}\p{N}]*)/gu)].map(
    ([, words, mark]) => {
      const [, tune, rest] = MARKS.find(([marks]) => marks.test(mark!))!;
      return { chars: words!.match(/\p{Script=Han}|\p{N}|\p{L}{1,3}/gu) ?? [], tune, rest };
    },
  );
  const count = phrases.reduce((sum, { chars }) => sum + chars.length, 0);
  const rests = phrases.reduce((sum, { rest }) => sum + rest + 0.25, -phrases.at(-1)!.rest);
  const beat = Math.min(USUAL / pace, Math.max(FASTEST, seconds / (count + rests)));
  const keep = Math.max(1 / count, Math.min(1, (seconds / beat - rests) / count)) + 1e-6;

  const random = dice(voice + text);
  let nth = 0;
  const syllables = phrases.flatMap(({ chars, tune, rest }): Syllable[] => {
    const said = chars.filter(() => Math.floor(nth * keep) < Math.floor(++nth * keep));
    if (said.length === 0) return [];
    const last = said.length - 1;
    const voiced = said.map((char, i) => {
      const { sound, tone } = spoken(char);
      const height = along(tune, last ? i / last : 1) * (0.97 + 0.06 * random());
      return {
        sound,
        pitch: tone.map(step => base * (step * height) ** (feeling.range ?? 1)),
        seconds: beat * (i === last ? 1.25 : 0.9 + 0.15 * random()),
        gain: 0.75 + 0.4 * random(),
      };
    });
    return [...voiced, { seconds: beat * rest }];
  });
  const samples = utter(syllables.slice(0, -1), throat, random);
  return { samples: balance(person.echo ? room(samples, person.echo) : samples, -18) };
}

/** A sound is written as "mao" or "an"; without one it is a rest. */
type Syllable =
  | { readonly sound: string; readonly pitch: Curve; readonly seconds: number; readonly gain?: number }
  | { readonly sound?: undefined; readonly seconds: number };

/** The mouth at a time; between two of them it glides. */
interface Frame {
  readonly when: number;
  /** Three resonances, how loud the throat and the hiss are, Hz of the hiss and of the throat. */
  readonly mouth: readonly [...Resonances, voice: number, hiss: number, hissAt: number, pitch: number];
}

function framesOf(syllables: readonly Syllable[]): { frames: readonly Frame[]; seconds: number } {
  const frames: Frame[] = [{ when: 0, mouth: [...VOWELS.e!, 0, 0, 2000, 200] }];
  const now = () => frames.at(-1)!.mouth;
  const frame = (when: number, shape: Resonances, voice: number, hiss = 0, at = 2000, pitch = now()[6]) =>
    frames.push({ when, mouth: [...shape, voice, hiss, at, pitch] });
  const close = (...times: number[]) => {
    for (const when of times) frame(when, [now()[0], now()[1], now()[2]], 0);
  };
  let time = 0.01;
  for (const syllable of syllables) {
    const end = time + syllable.seconds;
    if (syllable.sound === undefined) close(time + 0.03, end - 0.01);
    else {
      const { sound, pitch, seconds, gain = 1 } = syllable;
      const [, start, vowels, nose] = sound.match(/^([mnlbdghjs]?)([aeiou]+)(n?)$/) ?? [];
      if (!vowels)
        throw new Error(`"${sound}" cannot be said: start with one of mnlbdghjs or a vowel, as in "mao" or "an"`);
      const { lead, voice, from = VOWELS[vowels[0]!]!, hiss, at } = STARTS[start!]!;
      for (const wait of [0.01, lead]) frame(time + wait, from, voice * gain, hiss, at, along(pitch, wait / seconds));
      const open = time + lead + 0.03;
      const shut = end - (nose ? 0.06 : 0.02);
      const glide = vowels.length > 1 ? [...vowels] : [vowels, vowels];
      for (const [i, vowel] of glide.entries()) {
        const x = i / (glide.length - 1);
        const when = open + (shut - open) * x;
        frame(when, VOWELS[vowel]!, gain * (1 - 0.35 * x), 0, at, along(pitch, (when - time) / seconds));
      }
      if (nose) frame(end - 0.015, [270, 1400, 2500], 0.35 * gain, 0, at, along(pitch, 1));
    }
    time = end;
  }
  close(time + 0.05, time + 1);
  return { frames, seconds: time + 0.08 };
}

/** A resonance: what goes in rings on at its pitch. */
class Pole {
  #b = 0;
  #c = 0;
  #y1 = 0;
  #y2 = 0;

  tune(hz: number, width: number): void {
    const r = Math.exp((-Math.PI * width) / RATE);
    this.#b = 2 * r * Math.cos((2 * Math.PI * Math.min(hz, 11000)) / RATE);
    this.#c = -r * r;
  }

  ring(x: number): number {
    const y = (1 - this.#b - this.#c) * x + this.#b * this.#y1 + this.#c * this.#y2;
    this.#y2 = this.#y1;
    this.#y1 = y;
    return y;
  }
}

const WIDTHS = [90, 110, 160, 260, 360];
/** The mouth moves once in so many samples. */
const MOVES = 24;

/** Speaks syllables. */
export function utter(syllables: readonly Syllable[], throat: Throat, random: Dice): Float32Array {
  const { size = 1, breath = 0.02, rough = 0, tremble: [rate, depth] = [0, 0] } = throat;
  const { frames, seconds } = framesOf(syllables);
  const out = new Float32Array(Math.ceil(seconds * RATE));
  const drift = random() * 6;
  const now: number[] = [...frames[0]!.mouth];
  const poles = WIDTHS.map(() => new Pole());
  const hisses = new Pole();
  let f = 0;
  let phase = 0;
  let step = 0;
  let pulse = 1;
  let lastSaw = 0;
  let lastNoise = 0;
  for (let i = 0; i < out.length; i++) {
    if (i % MOVES === 0) {
      const t = i / RATE;
      while (t >= frames[f + 1]!.when) f++;
      const [a, b] = [frames[f]!, frames[f + 1]!];
      const x = Math.max(0, (t - a.when) / (b.when - a.when));
      for (let k = 0; k < 7; k++) now[k]! += (a.mouth[k]! + (b.mouth[k]! - a.mouth[k]!) * x - now[k]!) * 0.2;
      const wander = 0.012 * Math.sin(13 * t + drift) + 0.008 * Math.sin(23 * t + 2 * drift);
      const pitch = now[6]! * (1 + depth * Math.sin(6.28 * rate * t) + wander);
      step = pitch / RATE;
      const resonances = [Math.max(now[0]!, pitch * size), now[1]!, now[2]!, 3500, 4600];
      for (const [k, pole] of poles.entries()) pole.tune(resonances[k]! / size, WIDTHS[k]! / size);
      hisses.tune(now[5]!, 1200);
    }
    phase += step;
    if (phase >= 1) {
      phase -= 1;
      pulse = 1 - rough * random();
    }
    // A sawtooth with rounded corners is close to what a throat makes.
    const corner = phase < step ? phase / step - 1 : phase > 1 - step ? (phase - 1) / step + 1 : 0;
    const saw = pulse * (1 - 2 * phase + corner * Math.abs(corner));
    const noise = random() * 2 - 1;
    let y = now[3]! * ((saw - 0.8 * lastSaw) * (1 - breath) + noise * breath * (1.5 - phase));
    for (const pole of poles) y = pole.ring(y);
    out[i] = y + hisses.ring((noise - lastNoise) * now[4]!);
    lastSaw = saw;
    lastNoise = noise;
  }
  return out;
}
