import { audio, type Clip } from '../../engine/audio.ts';
import { loadClip } from '../common/bundle.ts';
import { musicCofig } from './musicCofig.ts';
import { whenLineRests } from './patience.ts';

/** Music steps back once the player knows it. */
const FIRST_TIME = 0.7;
const LATER = 0.5;
/** Of the line, before it brings music. */
const REST_SECONDS = 0.3;

type Started = (id: number) => void;

interface Loaded {
  readonly path: string;
  readonly asset: Clip;
}

/** Music and sounds of the screens. Levels play their own. */
export class AudioManager {
  static readonly instance = new AudioManager();

  isMusicOn = true;
  isAudioOn = true;
  /** The music that plays, or would play if it were not switched off or paused. */
  m_curMusicPath = '';
  m_musicVolume = FIRST_TIME;
  mConfig = musicCofig;
  readonly audioDictionary = new Map<string, Loaded>();
  _volume = 1;
  #isPaused = false;
  readonly #effects = new Set<number>();

  // ---- music ---------------------------------------------------------------------------------------

  /** Music by its key, from the beginning and over again. */
  async PlayBGM(key: string): Promise<void> {
    this.m_curMusicPath = key;
    this.#isPaused = false;
    if (!this.isMusicOn) return;
    await audio.speaker.ready;
    await whenLineRests(REST_SECONDS, () => this.audioDictionary.has(key));
    if (this.m_curMusicPath !== key || this.#isPaused) return;
    const volume = this.audioDictionary.has(key) ? LATER : FIRST_TIME;
    if (!(await this.InitAudioClip(key))) return;
    // While it was on its way the player may have entered a level, or switched music off.
    if (!this.isMusicOn || this.#isPaused || this.m_curMusicPath !== key) return;
    this.m_musicVolume = volume;
    audio.playMusic(this.audioDictionary.get(key)!.asset, volume);
  }

  pauseBGM(): void {
    if (!this.m_curMusicPath) return;
    this.#isPaused = true;
    audio.stopMusic();
  }

  /** The device has its sound back: music that nobody has paused goes on. */
  comeBack(): void {
    if (!this.#isPaused) this.resumeBGM();
  }

  resumeBGM(): void {
    if (this.m_curMusicPath && this.isMusicOn) this.PlayBGM(this.m_curMusicPath);
  }

  /** Fetches music. False if it cannot be had. */
  async InitAudioClip(key: string): Promise<boolean> {
    if (this.audioDictionary.has(key)) return true;
    const asset = await this.#fetch(key);
    if (asset) this.audioDictionary.set(key, { path: this.mConfig[key]!, asset });
    return asset !== undefined;
  }

  clear(): void {
    this.m_curMusicPath = '';
    this.audioDictionary.clear();
  }

  // ---- effects -------------------------------------------------------------------------------------

  /** A sound by its key. A volume of 0 is silence, any other is the usual one. */
  async PlayEffect(key: string, loop = false, volume = 1, started?: Started): Promise<void> {
    if (!this.isAudioOn) return;
    const asset = await this.#fetch(key);
    if (!asset || !this.isAudioOn) return;
    const id = audio.play(asset, { loop, volume: volume === 0 ? 0 : this._volume });
    this.#effects.add(id);
    audio.onFinish(id, () => this.#effects.delete(id));
    started?.(id);
  }

  stopEffect(id: number): void {
    audio.setVolume(id, 0);
  }

  /** They run on without a tone. */
  stopAllEffect(): void {
    this.#setEffectVolume(0);
  }
  resumeAllEffect(): void {
    this.#setEffectVolume(1);
  }

  stopAllEffect2(): void {
    audio.stopEffects();
    this.#effects.clear();
  }

  #setEffectVolume(volume: number): void {
    this._volume = volume;
    for (const id of this.#effects) audio.setVolume(id, volume);
  }

  async #fetch(key: string): Promise<Clip | undefined> {
    const path = this.mConfig[key];
    if (path === undefined) throw new Error(`there is no sound "${key}"`);
    try {
      return await loadClip('local', `/audio${path}`);
    } catch (error) {
      console.error(`"${key}" stays silent:`, error);
      return undefined;
    }
  }
}
