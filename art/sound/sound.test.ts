import { expect, test } from 'vitest';
import { AUDIO_URL } from '../../game/common/LevelConstant.ts';
import { LEVEL_SOUNDS, makeSound, type SoundRecipe } from './index.ts';
import { MUSIC, music } from './music.ts';
import { SOUNDS, sound } from './sounds.ts';
import { loudness, RATE, type Sounding } from './synth.ts';
import { MOODS, speech, VOICES } from './voice.ts';

const names = <Name extends string>(table: Record<Name, unknown>) => Object.keys(table) as Name[];
const step = (samples: Float32Array, i: number) => Math.abs(samples[i]! - samples.at(i - 1)!);

/** Faults that a player would complain about. */
function faults({ samples, loop }: Sounding): string[] {
  const peak = samples.reduce((most, s) => Math.max(most, Math.abs(s)), 0);
  const steps = samples.reduce((most, _, i) => (i ? Math.max(most, step(samples, i)) : 0), 0);
  return [
    ...(peak < 0.9 ? [] : [`clips at ${peak}`]), // also if it is no number
    ...(loudness(samples) > -30 ? [] : ['cannot be heard']),
    ...(loop && (loop % 1 || loop * RATE !== samples.length)
      ? [`repeats after ${loop} s, not after whole seconds`]
      : []),
    ...(loop && step(samples, 0) > steps ? ['clicks where it starts again'] : []),
  ];
}

test('every sound can be heard, none clips, and loops have no seam', () => {
  const all: [string, Sounding][] = [
    ...names(SOUNDS).map((name): [string, Sounding] => [name, sound(name)]),
    ...names(MUSIC).map((name): [string, Sounding] => [name, music(name)]),
    ...names(VOICES).map((voice): [string, Sounding] => [voice, speech('你是谁呀？', voice)]),
    ...names(MOODS).map((mood): [string, Sounding] => [mood, speech('你是谁呀？', 'girl', mood)]),
  ];
  expect(all.flatMap(([name, made]) => faults(made).map(fault => `${name} ${fault}`))).toEqual([]);
});

test.each([
  ['a short line does not drawl', '好！', 5, [0.2, 0.6]],
  [
    'a long line is done when its bubble goes',
    '老婆，你看这些人都睡着了耶，我们快点走吧，不然他们醒了就麻烦了！',
    2,
    [1.4, 2.3],
  ],
  ['a line of marks alone is hummed', '……！', 1, [0.2, 0.6]],
  ['numbers and foreign words are read', 'OK, 100!', 2, [0.5, 1.6]],
] as const)('%s', (_, line, held, [least, most]) => {
  const made = speech(line, 'woman', 'neutral', held);
  expect(faults(made)).toEqual([]);
  expect(made.samples.length / RATE).toBeGreaterThan(least);
  expect(made.samples.length / RATE).toBeLessThan(most);
});

/** Length of an MP3 by its frames, each 576 samples in 96 bytes. */
function secondsOf(file: Uint8Array): number {
  for (let at = 0; at < file.length; at += 96) {
    if (file[at] !== 0xff || file[at + 1]! >> 4 !== 0xf) throw new Error(`no frame at byte ${at}`);
  }
  return ((file.length / 96) * 576) / RATE;
}

test('files that are made at the same time are whole', async () => {
  const recipes: SoundRecipe[] = [
    { sound: 'bell' },
    { sound: 'clock' },
    { says: '你好', voice: 'man', mood: 'joy', seconds: 1 },
  ];
  const together = await Promise.all(recipes.map(makeSound));
  for (const [i, recipe] of recipes.entries()) expect(together[i]).toEqual(await makeSound(recipe));
  expect(secondsOf(together[0]!)).toBeCloseTo(sound('bell').samples.length / RATE, 0);
  expect(secondsOf(together[1]!)).toBeGreaterThan(1.2); // a loop of a second runs on past its end
});

test('there is a sound for every address that the game names', () => {
  expect(Object.values(AUDIO_URL).filter(path => !LEVEL_SOUNDS.has(path))).toEqual([]);
});
