import type scene from './Level-27510.scene.ts';
import { type Side, TwoSidesLevelBase } from './TwoSidesLevelBase.ts';

const CARTON = 8;
const BALLOON = 12;

/** Dear things and useful ones come in pairs. Each pair that went right makes the boy's home a little better. */
export default class Level27510 extends TwoSidesLevelBase<typeof scene> {
  protected override readonly isReady: Record<number, boolean> = { [CARTON]: false, [BALLOON]: false };
  protected rightPairs = 0;

  protected override readonly boxes = {
    item8Box: {
      doubleTap: 'carton',
      stays: true,
      when: () => !this.isReady[CARTON],
      does: () => this.prepare(CARTON),
    },
    item12Box: { hold: 1, stays: true, when: () => !this.isReady[BALLOON], does: () => this.prepare(BALLOON) },
  } as const;

  /** As they are, they are no use to him. */
  protected override accepts(id: number, side: Side): boolean {
    return side === 1 || this.isReady[id] !== false;
  }

  protected override async opening(): Promise<void> {
    await this.playAnimation('cj1_man', 'animation3', false);
    this.playAnimation('cj1_man', 'animation3');
    await this.speak('113');
    await this.showTransition(() => this.hide('scene1'));
  }

  /** After the second of a pair. */
  protected override scoreAnim(id: number): void {
    const other = id % 2 === 1 ? id + 1 : id - 1;
    if (!this.choose.has(other)) return;
    const isRight = this.suits(id) && this.suits(other);
    this.#feel(isRight ? 'animation4' : 'animation');
    if (!isRight) return;
    this.rightPairs++;
    this.setShown(`raw_${this.rightPairs}`, false);
    this.setShown(`new_${this.rightPairs}`, true);
  }

  async #feel(act: 'animation' | 'animation4'): Promise<void> {
    this.playAnimation('sonSk', act);
    await this.wait(2.5);
    this.playAnimation('sonSk', 'animation2');
  }

  protected override async winAnim(): Promise<void> {
    this.leaveFor('scene3');
    this.show('winNode');
    await this.speak('115', '215', '216');
    await this.suc();
  }

  /** Both fathers still have what they were given. */
  protected override async loseAnim(): Promise<void> {
    this.figure('cold').look = this.figure('cj2_man1Sk').look;
    this.figure('alone').look = this.figure('cj2_man2Sk').look;
    this.leaveFor('scene3');
    this.show('loseNode');
    await this.wait(1);
    await this.speak('114', '214');
  }
}
