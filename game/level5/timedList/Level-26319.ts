import type { TipId } from '../../level3/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/StoryLevel.ts';
import type scene from './Level-26319.scene.ts';
import { LoosePiecesLevelBase } from './LoosePiecesLevelBase.ts';

const LIPSTICK = 31;
const IN_BAG = [33, 34, 35, 36, 37] as const;

/** A dog lies on the lipstick until somebody pats it, and the bag, once it stands in its place, has five more things in it. */
export default class Level26319 extends LoosePiecesLevelBase<typeof scene> {
  protected override readonly boxes = {
    tummy: { hold: 1, does: () => this.#wake() },
    after_32: { hold: 1, does: () => this.#spill() },
  } as const;

  #wake(): void {
    this.show(`item${LIPSTICK}`);
    this.tell('found');
  }

  #spill(): void {
    for (const id of IN_BAG) this.show(`item${id}`);
    this.tell('spilled');
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const id = Number(step);
    const cover = id === LIPSTICK ? this.at('tummy') : this.at('after_32');
    const isHidden = (id === LIPSTICK || id > 32) && !this.named(`item${id}`).active && !this.named(`slot${id}`).active;
    if (!isHidden) return super.wayTo(step);
    return cover.active ? { thing: cover, gesture: 'hold', isInSight: true } : undefined;
  }
}
