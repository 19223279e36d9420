import type { NodeName } from '../../common/scene.ts';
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

  /** Until the flower is there, the tip for its first guest rings what leads to it, and leaves out what is done. */
  override func_getTips(): string {
    const next = this.at('door').live ? 'door' : this.isSown ? 'can' : 'seeds';
    const guest = this.named('chickArea');
    if (guest.valid) this.named('chickTip').worldPosition = (guest.active ? guest : this.at(next)).worldMiddle;
    const text = super.func_getTips();
    return this.isSown ? text.slice(Math.max(0, text.indexOf('拖动水壶'))) : text;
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
