import { audio, type Clip } from '../../../engine/audio.ts';
import type { Node } from '../../../engine/node.ts';
import { switches } from '../switches.ts';
import { _downloadAudio } from './store.ts';

interface SoundRecord {
  /** The short name of a level's own sound, the path of any other. */
  readonly name: string;
  readonly url: string;
  /** Missing while the sound is still on its way. */
  id?: number;
}

const isMusicOff = (name: string) => name.includes('bgm') && switches.game_musicOpen === 0;
const isMuted = (name: string) => (/[bB]gm/.test(name) ? switches.musicMute : switches.effectMute);
const loudnessOf = (name: string, volume: number) =>
  switches.game_audioOpen === 0 || isMusicOff(name) || isMuted(name) ? 0 : volume;

/** Sounds that levels play now, by their numbers. */
const playing = new Map<number, { readonly name: string; readonly volume: number }>();
/** Music that was to begin while it was switched off. */
const waiting = new Map<SoundRecord, () => void>();

/** The player has switched music or sounds on or off: what a level plays already obeys as well. */
export function obeySwitches(): void {
  for (const [id, { name, volume }] of playing) audio.setVolume(id, loudnessOf(name, volume));
  for (const [record, begin] of waiting) {
    if (isMusicOff(record.name)) continue;
    waiting.delete(record);
    begin();
  }
}

/** Asked where several voices can be heard: that of whoever speaks. */
export type VoiceOf = () => string | undefined;

/** The part of a level that its sounds need. */
export interface Sounding {
  readonly node: Node;
  readonly levelID: number;
  readonly ownFolder: string;
  /** A voice in braces, "{man}", gives way to that of whoever speaks. */
  readonly takes: Readonly<Record<string, string>>;
}

/** The sounds of a level: its own by short names, and those that all levels share. */
export class LevelSounds {
  readonly #level: Sounding;
  _audioCaches: SoundRecord[] = [];

  constructor(level: Sounding) {
    this.#level = level;
  }

  /**
   * Gives the sound's number, -1 if it cannot be had or was stopped before it came, and nothing for music that is switched off.
   */
  playRemoteSound(path: string, loop = false, volume = 1): Promise<number | undefined> {
    return this.#play({ name: path, url: path }, loop, volume);
  }

  async #play(record: SoundRecord, loop: boolean, volume: number): Promise<number | undefined> {
    const isOff = isMusicOff(record.name);
    if (isOff && !loop) return undefined;
    this._audioCaches.push(record);
    if (isOff) {
      waiting.set(record, () => this.#begin(record, loop, volume));
      return undefined;
    }
    const id = await this.#begin(record, loop, volume);
    return this.#level.node.valid ? id : new Promise(() => {}); // in a closed level nothing goes on
  }

  #begin(record: SoundRecord, loop: boolean, volume: number): Promise<number> {
    return this.#start(record, loop, volume).catch(error => {
      console.warn(`level ${this.#level.levelID} goes on without the sound "${record.name}":`, error);
      this.#drop([record]);
      return -1;
    });
  }

  async #start(record: SoundRecord, loop: boolean, volume: number): Promise<number> {
    const caches = switches.ZovivLevelBaseCaches;
    const clip = (caches.get(record.url) as Clip | undefined) ?? (await _downloadAudio(record.url));
    caches.set(record.url, clip);
    if (!this.#level.node.valid || !this._audioCaches.includes(record)) return -1; // stopped meanwhile

    const id = audio.play(clip, { loop, volume: loudnessOf(record.name, volume) });
    record.id = id;
    playing.set(id, { name: record.name, volume });
    if (!loop) audio.onFinish(id, () => this.#drop([record]));
    return id;
  }

  /** One of the level's own sounds: a spoken line by its number, "bgm", … */
  playLevelSound(name: string, loop = false, volume = 1, voice?: VoiceOf): Promise<number | undefined> {
    return this.#play({ name, url: this.#pathOf(name, voice) }, loop, volume);
  }

  stopLevelSound(name: string): void {
    this.#drop(this._audioCaches.filter(record => record.name === name));
  }

  stopLevelAllSound(): void {
    this.#drop(this._audioCaches);
  }

  #pathOf(name: string, voice?: VoiceOf): string {
    const { takes, ownFolder } = this.#level;
    const path = takes[name] ?? `audio/${ownFolder}/${ownFolder}_${name}`;
    return path.replace(/\{(\w+)\}/, (_, usual) => voice?.() ?? usual);
  }

  /** Stops what plays; what is still on its way will not be heard. */
  #drop(records: readonly SoundRecord[]): void {
    this._audioCaches = this._audioCaches.filter(record => !records.includes(record));
    for (const record of records) {
      waiting.delete(record);
      if (record.id === undefined) continue;
      audio.stop(record.id);
      playing.delete(record.id);
    }
  }
}
