// The end of a level: the time it may take, the one result that counts, and the offer to go on after a loss.

import type { Node } from '../../engine/node.ts';
import { levelFailEvent } from '../common/levelRevive/levelReviveHelper.ts';
import { Countdown } from './Countdown.ts';
import type { Losing } from './Losing.ts';

/** The part of a level that its end needs. */
interface Ends {
  readonly node: Node;
  /** The nodes of the scene by name. */
  readonly dict: ReadonlyMap<string, Node>;
  readonly isDecided: boolean;
  readonly isBusy: boolean;
  wait(seconds: number): Promise<void>;
  playErrorOnce(): void;
  fail(delay: number): Promise<void>;
}

/** At least so much time is left after a revive that gives no new time. */
const REVIVED_SECONDS = 30;

export class Ending {
  /** Only the first result counts, until a revive undoes it. */
  result: 'won' | 'lost' | undefined;
  readonly #level: Ends;
  readonly #rule: () => Losing;

  constructor(level: Ends, rule: () => Losing) {
    this.#level = level;
    this.#rule = rule;
  }

  // ---- time --------------------------------------------------------------------------------------

  get #clockFace(): Node | undefined {
    return this.#level.dict.get('lblTime');
  }
  get clock(): Countdown | undefined {
    return this.#clockFace?.get(Countdown);
  }

  /** Sets the clock to the time of the row `loses`, if it has one. It stands still until `runClock`. */
  setClock(onEnd: () => void): void {
    const { seconds } = this.#rule();
    const level = this.#level;
    const waits = () => level.isDecided || this.#clockFace!.opacity === 0;
    const clock = { seconds, waits, level: level.node, isDeciding: () => level.isBusy, onEnd };
    if (seconds) this.#clockFace?.put(new Countdown(), clock);
  }
  runClock(): void {
    if (this.#clockFace) this.#clockFace.active = true; // the screen around a level hides it at first
    this.clock?.begin();
  }
  /** After a revive: gives all of the time again, or with `keepsTime` enough to go on with. */
  #giveTime(): void {
    const { clock } = this;
    const { seconds = 0, keepsTime } = this.#rule();
    const least = keepsTime && clock && clock.seconds > 0 ? Math.min(REVIVED_SECONDS, seconds) : seconds;
    if (clock && clock.seconds < least) clock.change(least - clock.seconds);
  }

  // ---- the way back --------------------------------------------------------------------------------

  /** Ends a loss that has been told: `wayBack` is offered in these words. Without one it is lost for good. */
  async offer(wayBack: (() => void) | undefined, words: string, goOn: () => void): Promise<void> {
    if (!wayBack) return this.#level.fail(1);
    const rule = this.#rule();
    if (!rule.unmarked) this.#level.playErrorOnce();
    await this.#level.wait(1);
    levelFailEvent(rule.offer ?? words, () => {
      this.result = undefined;
      wayBack();
      this.#giveTime();
      goOn();
    });
  }
}
