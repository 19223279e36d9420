import { clock } from '../../engine/clock.ts';
import { LONGEST_WAY_MS, Request } from './cover.ts';
import { type Answer, REWARD, type RewardCode } from './Host.ts';

/** The video of an app around the game. The app shows one for each call, and its word is for whoever asked last. */
export class AppVideo {
  #request: Request<[RewardCode]> | undefined;
  #calledAt = Number.NEGATIVE_INFINITY;

  get isAwaited(): boolean {
    return this.#request?.isOpen === true;
  }

  /** `call` tells the app, unless it is still busy with the last call, which the player has given up. */
  ask(answer: Answer<RewardCode>, call: () => void): void {
    const isOnItsWay = this.#request?.isLate && clock.elapsed - this.#calledAt < LONGEST_WAY_MS;
    this.#request?.answer(REWARD.unsupported);
    this.#request = new Request<[RewardCode]>(answer);
    if (isOnItsWay) return;
    this.#calledAt = clock.elapsed;
    this.#request.ask(call, REWARD.failed);
  }

  /** It is on the screen. */
  seen(): void {
    this.#calledAt = Number.NEGATIVE_INFINITY;
    this.#request?.seen();
  }

  /** The player sees his game again, and the app has not told yet whether he has watched. */
  giveBack(): void {
    this.#request?.giveBack();
  }

  answer(code: RewardCode): void {
    this.#request?.answer(code);
  }
}
