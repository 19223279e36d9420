// Recordings of babble: lines of the same length, spoken by the same voice in the same mood, share theirs.

import type { MoodName, SoundRecipe, VoiceName } from '../art/sound/index.ts';
import { holdOf, lettersIn, type Voice } from './kit/scene.ts';

const FOLDER = 'audio/voice/';
const TAKES = 3;
/** People do not speak longer in one breath. */
const LONGEST = 4.5;

/** Enough for the longest line of each take, with the words that a listener catches. */
const WORDS = '我说你家的小猫昨天又来吃面了你妈妈还没看到那个好的老爷车就在门口等着我们呢快去开门吧别让人家久等啦';

const hashOf = (text: string) => [...text].reduce((hash, char) => (hash * 31 + char.codePointAt(0)!) % 997, 7);

/** The recording of a line: its address without the ending. */
export function takeOf(says: string, seconds: number, { voice, mood = 'neutral' }: Voice): string {
  const spoken = Math.min(LONGEST, Math.max(1, Math.round(Math.min(seconds, holdOf(says)) * 2) / 2));
  return `${FOLDER}${voice}_${mood}_${spoken * 10}_${hashOf(says) % TAKES}`;
}

/** The sound at such an address. */
export function takeAt(address: string): Extract<SoundRecipe, { says: string }> | undefined {
  const [, voice, mood, tenths, take] = /^audio\/voice\/(\w+)_(\w+)_(\d+)_(\d)$/.exec(address) ?? [];
  if (!voice) return undefined;
  const seconds = Number(tenths) / 10;
  const says = WORDS.slice(Number(take) * 9).slice(0, Math.max(2, lettersIn(seconds)));
  return { says, seconds, voice: voice as VoiceName, mood: mood as MoodName };
}
