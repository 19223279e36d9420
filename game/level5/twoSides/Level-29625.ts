import type scene from './Level-29625.scene.ts';
import { type Side, TwoSidesLevelBase } from './TwoSidesLevelBase.ts';

const [NECKLACE, BELOVED] = [12, 13];

/** Everything comes in turn. As long as the necklace waits, something cheaper lies on the ground, and he will look for that. */
export default class Level29625 extends TwoSidesLevelBase<typeof scene> {
  protected override readonly inTurn = true;
  hasBracelet = false;

  protected override readonly boxes = {
    braceletBox: {
      uses: [
        { onto: 'man1Node', stays: true, does: () => this.#offer(1) },
        { onto: 'man2Node', does: () => this.#offer(2) },
      ],
    },
  } as const;

  protected override comes(id: number): void {
    if (id === NECKLACE) this.show('braceletBox');
  }

  protected override scoreAnim(id: number): void {
    if (id === NECKLACE) this.hide('braceletBox');
  }

  async #offer(side: Side): Promise<void> {
    this.hasBracelet = side === 2;
    if (this.hasBracelet) this.figure('cj2_man2Sk').setSlot('lian', 1);
    await this.tell(this.hasBracelet ? 'zhen' : 'jia');
  }

  protected override suits(id: number): boolean {
    return super.suits(id) && (id !== BELOVED || this.hasBracelet);
  }
}
