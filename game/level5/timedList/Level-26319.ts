import type { TipId } from '../../level3/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/StoryLevel.ts';
import type scene from './Level-26319.scene.ts';
import { LoosePiecesLevelBase } from './LoosePiecesLevelBase.ts';

const LIPSTICK = 12;

/** A dog lies on the lipstick until somebody pats it. */
export default class Level26319 extends LoosePiecesLevelBase<typeof scene> {
  protected override readonly boxes = { tummy: { hold: 0.8, does: () => this.#wake() } } as const;

  #wake(): void {
    this.show('item12');
    this.tell('found');
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const dog = this.at('tummy');
    return Number(step) === LIPSTICK && dog.active
      ? { thing: dog, gesture: 'hold', isInSight: true }
      : super.wayTo(step);
  }
}
