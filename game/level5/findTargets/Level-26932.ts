import type { NodeName } from '../../common/scene.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-26932.scene.ts';

const GUESTS = ['chick', 'rat', 'worm', 'bee'] as const;

/** The last seed is locked up. It is sown, and wants water. */
export default class Level26932 extends FindTargetsLevelBase<typeof scene> {
  protected isSown = false;

  protected override readonly boxes = {
    door: { swipe: 'right', brings: ['seeds', 'shelfInside'] },
    seeds: { onto: 'pot', does: () => this.#sow() },
    can: { onto: 'pot', when: () => this.isSown, does: () => this.#water() },
  } as const;

  #sow() {
    this.isSown = true;
    this.tell('sown');
  }

  /** The deeds that the flower takes. */
  get #next(): 0 | 1 | 2 {
    return this.at('door').live ? 0 : this.isSown ? 2 : 1;
  }
  /** Until the flower is there, the tip for its first guest rings what leads to it. */
  override func_getTips(): string {
    const guest = this.named('chickArea');
    const next = (['door', 'seeds', 'can'] as const)[this.#next];
    if (guest.valid) this.named('chickTip').worldPosition = (guest.active ? guest : this.at(next)).worldMiddle;
    return super.func_getTips();
  }
  override doneInTip(tip: TipId): number | undefined {
    const isFirst = this.targets[Number(tip)]!.name === 'chick';
    return super.doneInTip(tip) ?? (isFirst ? this.#next : undefined);
  }

  async #water() {
    this.show('pouring');
    await this.wait(1);
    this.hide('pouring');
    for (const guest of GUESTS) this.reveal(guest);
    this.tell('grown');
  }

  protected override async found(name: NodeName<typeof scene>) {
    await super.found(name);
    if (this.findCount === this.targets.length - GUESTS.length && this.at('door').live) await this.tell('left');
  }
}
