import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-24918.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

const LADLE = 5;

/** The ladle lacks a star, which has landed on somebody's nose. */
export default class Level24918 extends PlacingLevelBase<typeof scene> {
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

  protected override comesFirst(step: TipId): readonly TipId[] {
    return Number(step) === LADLE && this.at('star').active ? [0] : super.comesFirst(step);
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const star = this.at('star');
    return Number(step) === LADLE && star.active ? { thing: star, gesture: 'tap' } : super.wayTo(step);
  }
}
