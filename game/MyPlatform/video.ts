// A video of a mini-game host: loaded, shown, and watched or not. It can be shown again and again.

import { clock } from '../../engine/clock.ts';
import type { VideoStep } from './adTrace.ts';
import { LONGEST_WAY_MS, Request } from './cover.ts';
import { type AgainAnswer, REWARD, type RewardCode } from './Host.ts';
import type { Closed, HostAd, HostError } from './runtimes.ts';

/** In what hosts differ. */
export interface Ways {
  /** A second wish goes unheard while the first one is waited for. Elsewhere it takes its place. */
  readonly keepsFirstWish?: boolean;
  /** The host loads a video when it is to be shown. */
  readonly loadsItself?: boolean;
  /** A host that says nothing at the end means that it was watched. */
  readonly silenceIsWatched?: boolean;
  /** A video that lay too long is refused when it is to be shown: a fresh one takes its place. */
  readonly triesAgain?: boolean;
  /** So long after a video has closed the game can be seen again. */
  readonly returnMs?: number;
  /** Begins what the console says of a refusal. */
  readonly name?: string;
  /** Advertising partners want to know. */
  readonly report?: (step: VideoStep) => void;
}

/** A host that has not refused by then is showing what it was asked for. */
const REFUSES_WITHIN_MS = 1000;

/** Some hosts give a promise, some call back, and some do neither. */
export const shown = (ad: HostAd): Promise<unknown> =>
  new Promise((resolve, reject) => {
    const promise = ad.show?.({ success: resolve, fail: reject }) as Promise<unknown> | undefined;
    if (promise?.then) promise.then(resolve, reject);
    else clock.after(REFUSES_WITHIN_MS, () => resolve(undefined));
  });

export class Video {
  readonly #ad: HostAd;
  readonly #ways: Ways;
  #request: Request<readonly [RewardCode, number]> | undefined;
  #isLoaded = false;
  /** One has come before: it may be shown again as it is. */
  #isKnown = false;
  /** The host was told to show it, and has not told yet how it ended. */
  #isOnScreen = false;
  #calledAt = Number.NEGATIVE_INFINITY;

  constructor(ad: HostAd, ways: Ways) {
    this.#ad = ad;
    this.#ways = ways;
    ways.report?.('adRequest');
    if (!ways.loadsItself) ad.onLoad?.(() => this.#arrive());
    ad.onClose?.(how => this.#close(how));
    ad.onError?.(error => {
      if (ways.triesAgain && this.#isOnScreen)
        this.#complain(error); // `#show` hears of it
      else this.#fail(error);
    });
  }

  /** Tells askers who are not heard, or no longer, that there is no video: they say nothing about it to the player. */
  ask(answer: AgainAnswer): void {
    const before = this.#request;
    if (before?.isLate) {
      if (clock.elapsed - this.#calledAt > LONGEST_WAY_MS) this.#isOnScreen = false; // it went without a word
    } else if (before?.isOpen && this.#ways.keepsFirstWish) {
      answer(REWARD.unsupported, 0);
      return;
    }
    before?.answer(REWARD.unsupported, 0);
    // One that the host has been told to show may come yet.
    const silence = () => (this.#isOnScreen ? undefined : ([REWARD.failed, 0] as const));
    this.#request = new Request<readonly [RewardCode, number]>(answer, silence);
    const { loadsItself, triesAgain } = this.#ways;
    if (this.#isLoaded || loadsItself || (triesAgain && this.#isKnown)) this.#show();
    else if (!this.#isOnScreen) this.#load();
  }

  /** Another ad takes its place. */
  giveUp(): void {
    this.#request?.answer(REWARD.unsupported, 0);
  }

  /** Many hosts tell `onLoad` of the first load only; then the promise tells of the others. */
  async #load(): Promise<void> {
    this.#ways.report?.('adRequest');
    try {
      const load = this.#ad.load?.() as Promise<unknown> | undefined;
      if (!load?.then) return;
      await load;
    } catch (error) {
      this.#fail(error as HostError);
      return;
    }
    this.#arrive();
  }

  /** One that nobody waits for any more is kept for the next time. */
  #arrive(): void {
    if (this.#isLoaded) return;
    this.#ways.report?.('adFill');
    this.#isLoaded = this.#isKnown = true;
    console.info('激励广告加载成功');
    if (this.#request?.isOpen) this.#show();
  }

  async #show(): Promise<void> {
    const { report, loadsItself } = this.#ways;
    if (this.#isOnScreen) return; // its end is the answer
    this.#isOnScreen = true;
    this.#calledAt = clock.elapsed;
    report?.('adClick');
    try {
      await shown(this.#ad).catch(error => this.#showFresh(error));
    } catch (error) {
      if (loadsItself) report?.('adFill');
      this.#fail(error as HostError);
      return;
    }
    this.#calledAt = Number.NEGATIVE_INFINITY; // it is there
    if (loadsItself) report?.('adFill');
    report?.('adImpression');
    if (this.#isOnScreen) this.#request?.seen();
  }

  async #showFresh(refusal: HostError): Promise<void> {
    if (!this.#ways.triesAgain) throw refusal;
    console.info(`${this.#ways.name} load`);
    await this.#ad.load?.();
    await shown(this.#ad);
  }

  #close(how: Closed | null | undefined): void {
    console.info('## 激励视频回调： ', how);
    const isWatched = how ? how.isEnded : this.#ways.silenceIsWatched;
    if (isWatched) this.#ways.report?.('adImpressionDone');
    if (isWatched) this.#answer(REWARD.watched, how?.count || 1);
    else this.#answer(REWARD.closedEarly, 0);
  }

  #fail(error: HostError): void {
    this.#complain(error);
    this.#answer(REWARD.failed, 0);
  }

  #complain(error: HostError): void {
    const { name } = this.#ways;
    console.warn(name ? `${name} showRewardAds` : '## showRewardAds err:', error);
  }

  #answer(code: RewardCode, count: number): void {
    this.#isLoaded = this.#isOnScreen = false;
    const request = this.#request;
    const { returnMs } = this.#ways;
    if (returnMs) clock.after(returnMs, () => request?.answer(code, count));
    else request?.answer(code, count);
  }
}
