// All sounds of the game, made by code at build time.
import { toMp3 } from './mp3.ts';
import { type MusicName, music } from './music.ts';
import { SOUNDS, type SoundName, sound } from './sounds.ts';
import { type MoodName, speech, type VoiceName } from './voice.ts';

export type { MoodName, SoundName, VoiceName };

export type SoundRecipe =
  | { readonly sound: SoundName }
  | { readonly music: MusicName }
  | {
      readonly says: string;
      readonly voice: VoiceName;
      readonly mood?: MoodName;
      /** How long the line is held. */
      readonly seconds: number;
    };

/** An MP3. */
export async function makeSound(what: SoundRecipe): Promise<Uint8Array> {
  if ('sound' in what) return toMp3(sound(what.sound));
  if ('music' in what) return toMp3(music(what.music));
  return toMp3(speech(what.says, what.voice, what.mood, what.seconds));
}

const SHARED = 'audio/common/';
const MUSIC = `${SHARED}music_`;
/** The address of what several levels play, without its ending. */
export function sharedAddress(what: SoundRecipe): string | undefined {
  if ('sound' in what) return `${SHARED}${what.sound}`;
  return 'music' in what ? `${MUSIC}${what.music}` : undefined;
}
/** The music at such an address. */
export const musicAt = (address: string): SoundRecipe | undefined =>
  address.startsWith(MUSIC) ? { music: address.slice(MUSIC.length) as MusicName } : undefined;

/** The sounds that all levels share, by their address on the asset server without its ending. */
export const LEVEL_SOUNDS: ReadonlyMap<string, SoundRecipe> = new Map(
  (Object.keys(SOUNDS) as SoundName[]).map(name => [`${SHARED}${name}`, { sound: name }]),
);

/**
 * The shell's sounds, by their path in the bundle "local" without its ending. Missing are /audio/furniture/1 to 19:
 * they are spoken, the line that appears with the piece.
 */
export const SHELL_SOUNDS: ReadonlyMap<string, SoundRecipe> = new Map<string, SoundRecipe>([
  ['/audio/bgm', { music: 'home' }],
  ['/audio/bgm_2', { music: 'playful' }],
  ['/audio/gift', { sound: 'gift' }],
  ['/audio/victory', { sound: 'win' }],
  ['/audio/vulko_qiv_star', { sound: 'star' }],
  ['/audio/gold_collectcoin', { sound: 'coins' }],
  ['/audio/vulko_qiv_coinSound', { sound: 'coin' }],
  ['/audio/handclap', { sound: 'applause' }],
  ['/audio/vulkb_qiv_flower', { sound: 'flower' }],
  ['/audio/furniture/hammer', { sound: 'hammer' }],
]);
