import type scene from './Level-28537.scene.ts';
import { type Side, TwoSidesLevelBase } from './TwoSidesLevelBase.ts';

const [CAKE, BATH, WALNUT] = [4, 10, 11];

/** Only a champion cracks a nut with two fingers. */
export default class Level28537 extends TwoSidesLevelBase<typeof scene> {
  protected override readonly isReady: Record<number, boolean> = { [WALNUT]: false };
  protected override readonly boxes = {
    item11Box: { hold: 1, stays: true, when: () => !this.isReady[WALNUT], does: () => this.prepare(WALNUT) },
  } as const;

  /** Nothing before it had to be squeezed. */
  protected override comes(id: number): void {
    if (id === WALNUT) this.tell('squeeze');
  }

  /** Everybody finds a use for a nut. */
  protected override keeps(id: number): boolean {
    return id === WALNUT || super.keeps(id);
  }
  protected override scoreAnim(id: number): void {
    const side = this.choose.get(id)!;
    if (id === WALNUT && !this.isReady[WALNUT]) this.#dress(side, ['used11'], 'erji');
    if (id === CAKE && side === 2) this.#dress(side, ['xie'], 'pangxie');
    if (id === BATH && side === 2)
      this.#dress(side, ['old_4_2', 'new_4_2'], this.choose.get(CAKE) === 2 ? 'pang' : 'shou');
  }
  #dress(side: Side, hides: readonly string[], shows: string): void {
    const man = this.figure(`cj2_man${side}Sk`);
    for (const slot of hides) man.setSlot(slot, 0);
    man.setSlot(shows, 1);
  }
}
