import { tween } from '../../../engine/tween.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-24918.scene.ts';
import { ListPictureLevelBase } from './ListPictureLevelBase.ts';

const LADLE = 5;
/** Where they lie in the end: beside the two, and between them. */
const HEAP = [-318, 0, 322, -30, -300, 40, 300, 10, -330, -20, 330, 30] as const;
const [GROUND, FALL_SECONDS] = [-330, 0.7] as const;

/** The ladle lacks a star, which has landed on somebody's nose. */
export default class Level24918 extends ListPictureLevelBase<typeof scene> {
  override isRandomList = true;
  /** Carried up to the sky it goes there as well. */
  protected override readonly boxes = {
    star: { uses: [{ does: () => this.#rise() }, { swipe: 'any', past: 30, does: () => this.#rise() }] },
  } as const;

  async #rise(): Promise<void> {
    this.show('star');
    this.tell('star');
    await this.glide('star', this.at('returned').position, 0.8);
    this.hide('star');
    this.show('returned');
  }

  /** It was his sneeze, and he has another one. */
  protected override async ending(): Promise<void> {
    await this.tell('win', 'win2', 'win3');
    this.hide('returned');
    const falls = this.slots.map((slot, i) => {
      const down = { x: HEAP[i % HEAP.length]!, y: GROUND - (i % 4) * 30, angle: i * 50 - 200 };
      return tween(slot)
        .wait((i % 5) * 0.08)
        .to(FALL_SECONDS, down, 'quadIn')
        .start()
        .done();
    });
    await Promise.all(falls);
    await this.tell('win4');
  }

  protected override comesFirst(step: TipId): readonly TipId[] {
    return Number(step) === LADLE && this.at('star').active ? [0] : super.comesFirst(step);
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const star = this.at('star');
    return Number(step) === LADLE && star.active ? { thing: star, gesture: 'tap', done: 0 } : super.wayTo(step);
  }
}
