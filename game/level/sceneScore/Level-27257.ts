import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-27257.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

const [AWAY, BOSS] = [620, 60];
/** On the list of those about whom the guard was wrong, in the order in which they come. */
const NAMES = ['卖健身卡的', '买菜奶奶，冤枉', '剪头发的', '卖保险的', '回家吃饭的，冤枉', '补课的', '卖房子的'];

/** Three of them hide something that has to be lifted, and then they can't help it. */
export default class Level27257 extends MakeOverLevelBase<typeof scene> {
  protected override readonly choosesAtOnce = true;
  protected override readonly boxes = {
    USlide4: { id: 4, swipe: 'up' },
    USlide6: { id: 6, swipe: 'up' },
    USlide7: { id: 7, swipe: 'up' },
    clickNameDialog: { does: () => this.#call() },
  } as const;

  /** Each one walks up to the gate. */
  protected override async nextStep(): Promise<void> {
    const visitor = (number: number) => `v${number}` as NodeName<typeof scene>;
    if (this.curStep > 0) {
      const last = visitor(this.curStep);
      await this.#leave(last);
      this.hide(last);
    }
    if (this.curStep < this.stepCount) {
      const next = this.at(visitor(this.curStep + 1));
      const { x } = next;
      Object.assign(next, { active: true, x: -AWAY });
      await this.glide(next.name as NodeName<typeof scene>, { x }, 1);
    }
    return super.nextStep();
  }

  /** After a mistake who lives here is driven off, and whoever wasn't found out goes in. The bar falls behind everybody. */
  async #leave(who: NodeName<typeof scene>): Promise<void> {
    const choice = this.myChoose.at(-1)!;
    if (!this.cards[choice]!.isRight) {
      if (choice.startsWith('hongzou')) return this.glide(who, { x: -AWAY }, 0.5);
      this.hide('gan');
      this.show('gan2');
      await this.glide(who, { x: AWAY }, 0.5);
    }
    this.hide('gan2');
    this.show('gan');
  }

  /** If somebody was let in who shouldn't have been, there is a list first. Whoever has read it sees the boss. */
  protected override finish(): Promise<void> | void {
    if (!this.isLostInTheEnd) return super.finish();
    const wrong = NAMES.filter((_, i) => !this.cards[this.myChoose[i]!]?.isRight);
    this.setText('zi', ['看错名单', '', ...wrong, '', '点一下，交给老板'].join('\n'));
    this.show('clickNameDialog');
    this.state = 'waitTouch';
  }
  protected override get isComplete(): boolean {
    return super.isComplete && !this.isLostInTheEnd;
  }
  #call(): void {
    this.hide('clickNameDialog');
    super.finish();
  }

  protected override async winAnim(): Promise<void> {
    await this.#bringBoss();
    await super.winAnim();
  }
  protected override async loseAnim(): Promise<void> {
    await this.#bringBoss();
    await super.loseAnim();
  }
  async #bringBoss(): Promise<void> {
    this.playAnimation('bao', 'animation');
    await this.glide('lao', { x: BOSS }, 1);
  }
}
