// What the host lays over the game: a video, a share. Beneath it the level waits, and nothing sounds.

import { audio } from '../../engine/audio.ts';
import { clock } from '../../engine/clock.ts';
import { events } from '../../engine/events.ts';
import { switches } from '../common/switches.ts';
import { notices } from '../services/notices.ts';

/** Covers the game until the function that it gives is called. */
export function cover(): () => void {
  const { covers } = switches;
  const one = {};
  if (covers.size === 0) audio.pause();
  covers.add(one);
  switches.level_gamePause = true;
  return () => {
    if (!covers.delete(one) || covers.size > 0) return;
    switches.level_gamePause = false;
    audio.resume();
  };
}

/** A player who waits for so long takes the button for dead. */
const PATIENCE_SECONDS = 10;
/** A touch that was under way when the screen was covered. */
const LATE_TOUCH_MS = 1000;
/** The host may tell a moment after the player is back how it ended. */
const LATE_WORD_MS = 1500;

/**
 * Something that the host was asked for, and the caller who hears of it: once, whatever the host says twice.
 * Where the host says nothing he hears `silence`.
 */
export class Request<Words extends readonly unknown[]> {
  readonly #tell: ((...words: Words) => void) | undefined;
  readonly #silence: Words;
  readonly #uncover = cover();
  readonly #arrived = notices.root?.showBusy();
  #isOpen = true;
  /** The host does not always tell when it has something on the screen. */
  tellsWhenSeen = true;
  #forget = () => {};

  constructor(tell: ((...words: Words) => void) | undefined, ...silence: Words) {
    this.#tell = tell;
    this.#silence = silence;
    this.#wait(PATIENCE_SECONDS);
  }

  get isOpen(): boolean {
    return this.#isOpen;
  }

  /** It is on the screen, and the player may take his time. When he touches the game again, it has gone. */
  seen(): void {
    if (!this.#isOpen) return;
    this.#forget();
    this.#arrived?.();
    const since = clock.now();
    events.off('touched', undefined, this);
    events.on('touched', () => clock.now() - since > LATE_TOUCH_MS && this.#expectWord(), this);
  }

  answer(...words: Words): void {
    if (!this.#isOpen) return;
    this.#isOpen = false;
    this.#forget();
    this.#arrived?.();
    events.off('touched', undefined, this);
    this.#uncover();
    this.#tell?.(...words);
  }

  #expectWord(): void {
    this.#forget();
    this.#forget = clock.after(LATE_WORD_MS, () => this.answer(...this.#silence));
  }

  /** Second by second: while the device sleeps, nobody waits. */
  #wait(seconds: number): void {
    if (seconds === 0 && this.tellsWhenSeen) this.answer(...this.#silence);
    else if (seconds === 0)
      this.seen(); // perhaps
    else this.#forget = clock.after(1000, () => this.#wait(seconds - 1));
  }
}
