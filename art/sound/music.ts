// Background music: seamless loops of whole seconds, written in bars, a line for each instrument.
// '|' parts the bars; the words of a bar share its time evenly; a line that is shorter than the chords starts again.
// Words: a note · 1 2 3 the notes of the bar's chord, 4 5 6 an octave
// higher · x a beat · '+' together · '-' held on · '.' a rest.
import { add, balance, dice, hz, RATE, room, type Sounding, type Stroke, stroke } from './synth.ts';

interface Instrument extends Stroke {
  readonly gain: number;
  /** Where its chords lie. */
  readonly octave?: number;
}
const instruments = <Name extends string>(rows: Record<Name, Instrument>) => rows;
const INSTRUMENTS = instruments({
  musicBox: { of: 'chime', seconds: 1.3, gain: 0.5 },
  xylophone: { of: 'bar', seconds: 0.35, gain: 0.6 },
  marimba: { of: 'bar', seconds: 0.7, gain: 0.3 },
  pluck: { of: 'string', seconds: 0.3, fade: 3, gain: 0.25 },
  reed: { of: 'brass', attack: 0.025, fade: 0.4, low: 3000, shake: [6, 0.006], gain: 0.2 },
  flute: { of: 'pipe', attack: 0.4, fade: 0.4, shake: [5, 0.004], gain: 0.1 },
  bass: { of: 'string', octave: 3, seconds: 0.6, low: 1100, gain: 0.6 },
  drum: { of: 'drum', pitch: 230, seconds: 0.16, gain: 0.3 },
  block: { of: 'block', pitch: 950, seconds: 0.05, gain: 0.15 },
  shaker: { of: 'noise', band: 4200, seconds: 0.06, attack: 0.015, gain: 0.08 },
  cymbal: { of: 'metal', pitch: 1150, seconds: 0.3, gain: 0.06 },
});

interface Tune extends Readonly<{ [instrument in keyof typeof INSTRUMENTS]?: string }> {
  /** Seconds. */
  readonly bar: number;
  /** One for each bar. */
  readonly chords: string;
  /** Decibels. */
  readonly loud?: number;
}

// The shell turns its music down by itself; levels play theirs at full volume beneath the voices, so it is recorded softly.
const tunes = <Name extends string>(rows: Record<Name, Tune>) => rows;
export const MUSIC = tunes({
  home: {
    bar: 2,
    loud: -25,
    chords: 'C Am F G C Am F C F Em Dm G',
    musicBox: `e5 - g5 c6 | c6 - a5 - | a5 - c6 a5 | g5 - - . | e5 - g5 c6 | c6 - a5 - | a5 g5 f5 d5 | c5 - - .
      | a5 - f5 a5 | g5 - b5 - | f5 - a5 d6 | b5 - g5 -`,
    marimba: '1 3 4 3 2 3 4 3',
    flute: '1+2+3 - - -',
    bass: '1 . 3 .',
    shaker: '. x . x',
  },
  playful: {
    bar: 1.5,
    chords: 'G G C D7 G Em A7 D7 G G C Cm G D7 G G',
    xylophone: `d5 . b4 d5 . g5 . . | b5 . a5 g5 . d5 . . | e5 . c5 e5 . a5 . . | f#5 . a5 c6 . f#5 . . | g5 . b5 d6 . b5 . . | b5 . g5 e5 . g5 . .
      | c#5 . e5 g5 . a5 . . | f#5 e5 d5 . d5 . . . | d5 . b4 d5 . g5 . . | b5 . a5 g5 . d5 . . | e5 . c5 e5 . c6 . . | eb5 . c5 eb5 . c6 . .
      | b5 . g5 a5 . b5 . . | c6 . a5 f#5 . d5 . . | g5 . . d5 g5 . b5 . | g5 . . . . b4 c5 c#5`,
    pluck: '. . 2+3+4 . . . 2+3+4 .',
    bass: '1 . . . 3 . . .',
    block: '. . x . . . x x',
  },
  tense: {
    bar: 2,
    chords: 'Dm Dm Bb A7 Dm Gm Bb A7',
    musicBox: '. . a5 . | . | . . bb5 a5 | . | . . d6 . | . . c#6 . | . . bb5 a5 | .',
    pluck: '1 . 1 2 . 1 3 .',
    flute: '1+2 - - -',
    bass: '1 . . . 1 . . .',
    block: 'x . x .',
  },
  party: {
    bar: 1.875,
    chords: 'C C F G C Am F G C Am F G C Am G C',
    reed: `g5 - e5 g5 a5 - g5 - | c6 - a5 g5 e5 - - . | a5 - c6 a5 g5 - a5 - | d5 - e5 g5 d5 - - . | g5 - e5 g5 a5 - g5 - | c6 - d6 c6 a5 - - .
      | a5 - g5 a5 c6 - a5 - | g5 - - - . d5 e5 g5 | e6 - d6 c6 a5 - c6 - | e6 - d6 c6 a5 - - . | a5 c6 a5 g5 a5 - c6 - | d6 - c6 a5 g5 - - .
      | g5 - e5 g5 a5 - g5 - | c6 - a5 g5 e5 - g5 - | d5 - e5 g5 a5 g5 e5 d5 | c5 - - - c5 . . .`,
    pluck: '1 3 4 3 2 3 4 5',
    bass: '1 . 1 . 3 . 1 .',
    drum: 'x . . x x . x .',
    cymbal: '. . x . . . x .',
  },
});
export type MusicName = keyof typeof MUSIC;

const CHORDS: Readonly<Record<string, readonly number[]>> = { '': [0, 4, 7], m: [0, 3, 7], 7: [0, 4, 10] };
/** Pitch of a step of a chord. Chords from G up lie an octave lower, so that they stay together. */
function step(number: number, chord: string, octave: number): number {
  const [, root, kind] = chord.match(/^([A-G][#b]?)(m|7|)$/) ?? [];
  if (!root) throw new Error(`"${chord}" is no chord: write them as C, Am or D7`);
  const i = number - 1;
  const lowest = hz(root.toLowerCase() + (octave - (/[GAB]/.test(root) ? 1 : 0)));
  return lowest * 2 ** (CHORDS[kind!]![i % 3]! / 12 + Math.floor(i / 3));
}

export function music(name: MusicName): Sounding {
  const { bar, chords, loud = -30, ...lines }: Tune = MUSIC[name];
  const random = dice(name);
  const bars = chords.split(' ');
  const mix = new Float32Array(bars.length * bar * RATE);
  for (const [instrument, line] of Object.entries(lines) as [keyof typeof INSTRUMENTS, string][]) {
    const { octave = 4, gain, ...timbre } = INSTRUMENTS[instrument];
    const texts = line.split('|');
    for (const [b, chord] of bars.entries()) {
      const words = texts[b % texts.length]!.trim().split(/\s+/);
      const beat = bar / words.length;
      for (const [i, word] of words.entries()) {
        if (word === '.' || word === '-') continue;
        const held = words.slice(i + 1).findIndex(w => w !== '-');
        const seconds = beat * (held < 0 ? words.length - i : held + 1);
        for (const note of word.split('+')) {
          const pitch = note === 'x' ? timbre.pitch : /^\d/.test(note) ? step(Number(note), chord, octave) : hz(note);
          const played = stroke({ seconds, ...timbre, pitch }, random);
          add(mix, played, b * bar + i * beat + 0.006 * random(), gain * (i ? 0.75 + 0.2 * random() : 1));
        }
      }
    }
  }
  return { samples: balance(room(mix, 0.2, true), loud, 4), loop: mix.length / RATE };
}
