import { SwipeWallLevelBase } from '../../stagecraft/SwipeWallLevelBase.ts';
import type scene from './Level-28064.scene.ts';

const [TOGETHER, BESIDE] = [5, { x: -140, y: 0, scale: 0.95 }] as const;

/** The two women don't let go of each other any more. Once the thief has brought a wheelchair, she doesn't get up any more. */
export default class Level28064 extends SwipeWallLevelBase<typeof scene> {
  protected override async receive(step: number, taken: 0 | 1 | 2 | undefined, isRight: boolean): Promise<void> {
    if (step === TOGETHER && isRight) {
      const other = this.at('after_hint_5');
      other.setParent(this.at('nv'));
      Object.assign(other, BESIDE);
    }
    const reaction = super.receive(step, taken, isRight);
    this.#sit();
    await reaction;
    this.#sit();
  }
  #sit(): void {
    const figure = this.figure('nv');
    if (this.lookOf('5_2').shows?.some(slot => figure.shownAlpha(slot) > 0)) figure.play('at_5_2');
  }
}
