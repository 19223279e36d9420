// Covers that the host lays over the game: a video, a share. Beneath them the level waits, and nothing sounds.

import { audio } from '../../engine/audio.ts';
import { clock } from '../../engine/clock.ts';
import { tell } from '../../engine/errors.ts';
import { events } from '../../engine/events.ts';
import { levelEvents } from '../common/levelEvents.ts';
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

/** Gives the game back to the player, whatever is still on its way. */
function uncoverAll(): void {
  if (switches.covers.size === 0) return;
  switches.covers.clear();
  switches.level_gamePause = false;
  audio.resume();
  levelEvents.emit('dexo_resume_game'); // some stand still by themselves
}

/** An answer that has not come by then has been lost on its way. Until then it is not asked for again, or it would come twice. */
export const LONGEST_WAY_MS = 30_000;
/** A player who waits for so long takes the button for dead. */
const PATIENCE_SECONDS = 10;
/** A touch that was under way when the screen was covered. */
const LATE_TOUCH_MS = 1000;
/** The host may tell a moment after the player is back how it ended. */
const LATE_WORD_MS = 1500;

/**
 * Something that the host was asked for, and the caller who hears of it: once, whatever the host says twice.
 * A host that says nothing holds nobody: the first touch after a while shows that the player sees his game, and gives it
 * back to him. Then the caller hears `silence`; where that is nothing he goes on waiting, and a late answer still counts.
 */
export class Request<Words extends readonly unknown[]> {
  readonly #tell: ((...words: Words) => void) | undefined;
  readonly #silence: () => Words | undefined;
  readonly #arrived = notices.root?.showBusy();
  #uncover = cover();
  #isOpen = true;
  #isLate = false;
  #forget = () => {};

  constructor(tell?: (...words: Words) => void, silence: () => Words | undefined = () => undefined) {
    this.#tell = tell;
    this.#silence = silence;
    this.#forget = clock.after(PATIENCE_SECONDS * 1000, () => {
      notices.root?.showTipsUI('广告还在路上，再等等', 2);
      this.#expectTouch();
    });
  }

  get isOpen(): boolean {
    return this.#isOpen;
  }
  /** The player has his game back, and may ask for something else. */
  get isLate(): boolean {
    return this.#isLate;
  }

  /** A host that breaks down when it is asked has refused. */
  ask(call: () => void, ...refusal: Words): void {
    try {
      call();
    } catch (error) {
      tell(error);
      this.answer(...refusal);
    }
  }

  /** It is on the screen, and the player may take his time. When he touches the game again, it has gone. */
  seen(): void {
    if (!this.#isOpen) return;
    this.#forget();
    this.#arrived?.();
    if (this.#isLate) this.#uncover = cover();
    this.#isLate = false;
    this.#expectTouch();
  }

  /** The player has his game back before anybody has told how it ended. That may come yet, and counts. */
  giveBack(): void {
    if (!this.#isOpen) return;
    this.#forget();
    this.#arrived?.();
    events.off('touched', undefined, this);
    this.#isLate = true;
    uncoverAll();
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

  #expectTouch(): void {
    const since = clock.now();
    events.off('touched', undefined, this);
    events.on('touched', () => clock.now() - since > LATE_TOUCH_MS && this.#expectWord(), this);
  }

  #expectWord(): void {
    events.off('touched', undefined, this);
    this.#forget();
    this.#forget = clock.after(LATE_WORD_MS, () => {
      const words = this.#silence();
      if (words) this.answer(...words);
      else this.giveBack();
    });
  }
}
