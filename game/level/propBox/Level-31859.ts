import type scene from './Level-31859.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/**
 * Each deed lets the next lump fall out: first of the left ear,
 * then of the right one. Scratching himself, he clears the right one.
 */
export default class Level31859 extends PropBoxLevelBase<typeof scene> {
  readonly left = ['shi5', 'shi6', 'shi7', 'shi8', 'shi9'] as const;
  readonly right = ['shi1', 'shi2', 'shi3', 'shi4'] as const;
  /** How many are out of each. */
  lf = 0;
  rg = 0;

  protected override async react(id: number): Promise<void> {
    const isRight = id === 6 || this.lf === this.left.length;
    const reacted = super.react(id);
    const dragon = this.figure('mainRole');
    if (isRight) {
      dragon.setSlot(`has_${id}`, 0);
      dragon.setSlot(`right${id}`, 1);
    }
    await reacted;
    dragon.setSlot(`right${id}`, 0);
    this.change('mainRole', { hides: [isRight ? this.right[this.rg++]! : this.left[this.lf++]!] });
  }
}
