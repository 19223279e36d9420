import { audio, type Clip } from '../../../engine/audio.ts';
import { Component } from '../../../engine/component.ts';
import { AUDIO_URL, domain } from '../LevelConstant.ts';
import { switches } from '../switches.ts';
import { _downloadAudio, shared } from './store.ts';

interface SoundRecord {
  readonly url: string;
  /** Missing while the sound is still on its way. */
  id?: number;
}

const isMusicOff = (name: string) => name.includes('bgm') && switches.game_musicOpen === 0;
const isMuted = (path: string) => (/[bB]gm/.test(path) ? switches.musicMute : switches.effectMute);
const loudnessOf = (path: string, volume: number) =>
  switches.game_audioOpen === 0 || isMusicOff(path) || isMuted(path) ? 0 : volume;

/** What levels play now, by its number. */
const playing = new Map<number, { readonly url: string; readonly volume: number }>();

/** The player has switched music or sounds on or off: what a level plays already obeys as well. */
export function obeySwitches(): void {
  for (const [id, { url, volume }] of playing) audio.setVolume(id, loudnessOf(url, volume));
}

/** A component that plays the sounds of its level: its own by short names, and those that all levels share. */
export class LevelSounds extends Component {
  /** A negative number; the prefab says it. */
  levelID = -1;
  /** The level's folder on the asset server. Without one the id stands for it. */
  folder = '';
  /** The recordings of its spoken lines, by the lines' names. */
  takes: Readonly<Record<string, string>> = {};
  _audioCaches: SoundRecord[] = [];

  /** The base address of the asset server. */
  getDomain(): string {
    return domain;
  }

  /** Whether the level's files come from the local bundle. */
  isLocalLv(): boolean {
    return switches.game_offlineLevel;
  }

  /**
   * Gives the sound's number, -1 if it cannot be had or was stopped before it came, and nothing for music that is switched off.
   */
  async playRemoteSound(path: string, loop = false, volume = 1): Promise<number | undefined> {
    if (isMusicOff(path)) return undefined;
    const record: SoundRecord = { url: path };
    this._audioCaches.push(record);
    const id = await this.#start(record, loop, volume).catch(error => {
      console.warn(`level ${this.levelID} goes on without the sound "${path}":`, error);
      this.#drop([record]);
      return -1;
    });
    return this.node.valid ? id : new Promise(() => {}); // in a closed level nothing goes on
  }

  async #start(record: SoundRecord, loop: boolean, volume: number): Promise<number> {
    const caches = shared.ZovivLevelBaseCaches;
    const clip = (caches.get(record.url) as Clip | undefined) ?? (await _downloadAudio(record.url));
    caches.set(record.url, clip);
    if (!this.node.valid || !this._audioCaches.includes(record)) return -1; // stopped meanwhile

    const id = audio.play(clip, { loop, volume: loudnessOf(record.url, volume) });
    record.id = id;
    playing.set(id, { url: record.url, volume });
    if (!loop) audio.onFinish(id, () => this.#drop([record]));
    return id;
  }

  /** One of the level's own sounds: a spoken line by its number, "bgm", … */
  async playLevelSound(name: string, loop = false, volume = 1): Promise<number | undefined> {
    return isMusicOff(name) ? undefined : this.playRemoteSound(this.#pathOf(name), loop, volume);
  }

  stopLevelSound(name: string): void {
    const path = this.#pathOf(name);
    this.#drop(this._audioCaches.filter(record => record.url === path));
  }

  stopLevelAllSound(): void {
    this.#drop(this._audioCaches);
  }

  playClickSound(): void {
    this.playRemoteSound(AUDIO_URL.CLICK);
  }

  protected get ownFolder(): string {
    return this.folder || String(this.levelID);
  }

  #pathOf(name: string): string {
    return this.takes[name] ?? `audio/${this.ownFolder}/${this.ownFolder}_${name}`;
  }

  /** Stops what plays; what is still on its way will not be heard. */
  #drop(records: readonly SoundRecord[]): void {
    this._audioCaches = this._audioCaches.filter(record => !records.includes(record));
    for (const { id } of records) {
      if (id === undefined) continue;
      audio.stop(id);
      playing.delete(id);
    }
  }
}
