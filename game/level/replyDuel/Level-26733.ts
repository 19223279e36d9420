/*
 * Lets the player tear the man in two on the last question by swiping his sides apart. A swipe on
 * either box runs the same split, which records the half in a shared set, and that set decides
 * which use applies, whether the half speaks and where the hint points next. On earlier questions
 * the boxes don't react and hints come from the base class.
 */
import type { Handling } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-26733.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

type Half = 'zuo' | 'you';
const ASIDE = 58;

/** He has to stand on both sides, and splits in two. */
export default class Level26733 extends ReplyDuelLevel<typeof scene> {
  protected readonly halves = new Set<Half>();
  protected override readonly boxes = {
    zuo_box: this.#swiped('zuo', 'left'),
    you_box: this.#swiped('you', 'right'),
  };

  /** The second half answers the question. */
  #swiped(half: Half, swipe: 'left' | 'right'): Handling<never> {
    const does = () => this.#split(half);
    const isTorn = () => this.isLastStep;
    return {
      uses: [
        { id: 7, swipe, when: () => this.halves.size === 1, does },
        { swipe, when: isTorn, does },
      ],
    };
  }

  /**
   * Hints at the left half first: with nothing split, done is 0 and the way leads to zuo_box; once
   * the left is off, done is 1 and it leads to you_box. If the right went first, done stays 0, as
   * the left is still to do.
   */
  protected override wayTo(step: TipId): WayTo | undefined {
    const isTorn = this.isLastStep && Number(step) === this.curStep;
    if (!isTorn) return super.wayTo(step);
    const done = Number(this.halves.has('zuo'));
    const way = this.wayWith(done ? 'you_box' : 'zuo_box');
    return way && { ...way, done };
  }

  /**
   * The half is recorded before the glide is awaited, so a swipe made meanwhile already finds it
   * in the set. Only a lone half says its line.
   */
  async #split(half: Half): Promise<void> {
    this.hide('nan');
    this.show('zuo', 'you');
    this.halves.add(half);
    const { x } = this.at(half);
    await this.glide(half, { x: x + (half === 'zuo' ? -ASIDE : ASIDE) });
    if (this.halves.size === 1) await this.speak(`${half}_box`);
  }
}
