// Sounds, by number. The device that is heard is put in from outside; without one the game plays in silence.

import { clock } from './clock.ts';
import { attempt } from './errors.ts';

export interface Clip {
  readonly seconds: number;
}

export interface Playing {
  setVolume(volume: number): void;
  stop(): void;
  pause(): void;
  resume(): void;
}

/** Calls that a device must offer to be heard. */
export interface Speaker {
  /** Settled when it can be heard; without it, that is now. Whoever plays for long need not fetch anything before. */
  readonly ready?: Promise<void>;
  decode(bytes: ArrayBuffer): Promise<Clip>;
  play(clip: Clip, options: { loop: boolean; volume: number; onEnd?: () => void }): Playing;
}

/** Says nothing, for as long as the clip lasts. */
export const silence: Speaker = {
  decode: async () => ({ seconds: 1 }),
  play(clip, { loop, onEnd }) {
    const cancel = loop || !onEnd ? () => {} : clock.after(clip.seconds * 1000, onEnd);
    return { setVolume() {}, stop: cancel, pause() {}, resume() {} };
  },
};

interface Sound {
  readonly playing: Playing;
  readonly music: boolean;
  onFinish?: () => void;
}

class Audio {
  speaker: Speaker = silence;
  #ids = 0;
  #sounds = new Map<number, Sound>();
  #music: { readonly id: number; readonly clip: Clip } | undefined;
  /** How many have asked for silence. */
  #pauses = 0;

  /** Starts a clip and returns its number. */
  play(clip: Clip, { loop = false, volume = 1 } = {}): number {
    return this.#start(clip, loop, volume, false);
  }

  stop(id: number): void {
    this.#sounds.get(id)?.playing.stop();
    this.#sounds.delete(id);
    if (this.#music?.id === id) this.#music = undefined;
  }

  setVolume(id: number, volume: number): void {
    this.#sounds.get(id)?.playing.setVolume(volume);
  }

  /** Called when the clip has played to its end; not when it is stopped. */
  onFinish(id: number, act: () => void): void {
    const sound = this.#sounds.get(id);
    if (sound) sound.onFinish = act;
  }

  stopEffects(): void {
    for (const [id, { music }] of this.#sounds) if (!music) this.stop(id);
  }

  /** There is one music at a time. */
  playMusic(clip: Clip, volume = 1): number {
    this.stopMusic();
    const id = this.#start(clip, true, volume, true);
    this.#music = { id, clip };
    return id;
  }

  stopMusic(): void {
    if (this.#music) this.stop(this.#music.id);
  }

  /** Until everybody who asked for it has called `resume`. What begins meanwhile waits, too. */
  pause(): void {
    if (this.#pauses++ > 0) return;
    for (const { playing } of this.#sounds.values()) playing.pause();
  }

  resume(): void {
    this.#pauses = Math.max(0, this.#pauses - 1);
    if (this.#pauses > 0) return;
    for (const { playing } of this.#sounds.values()) playing.resume();
  }

  /** How many clips are playing. */
  get count(): number {
    return this.#sounds.size;
  }

  reset(): void {
    this.#pauses = 0;
    for (const id of [...this.#sounds.keys()]) this.stop(id);
  }

  #start(clip: Clip, loop: boolean, volume: number, music: boolean): number {
    const id = ++this.#ids;
    const onEnd = () => {
      const sound = this.#sounds.get(id);
      this.#sounds.delete(id);
      if (sound?.onFinish) attempt(sound.onFinish);
    };
    const playing = this.speaker.play(clip, { loop, volume, onEnd });
    if (this.#pauses > 0) playing.pause();
    this.#sounds.set(id, { playing, music });
    return id;
  }
}

export const audio = new Audio();
