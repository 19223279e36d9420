import { ChangePlacesLevelBase } from './ChangePlacesLevelBase.ts';
import type scene from './Level-31793.scene.ts';

const TRIES = 3;

/** A change after which neither head is right costs a try. */
export default class Level31793 extends ChangePlacesLevelBase<typeof scene> {
  protected override readonly shuffles = true;
  wrongNum = TRIES;

  protected override async changed(): Promise<void> {
    this.#setWrongNum(this.wrongNum - 1);
    if (this.wrongNum > 0) return this.speak('wrong');
    this.state = 'over';
    await this.offerRevive('您的错误次数已用完', () => this.#refill(), '复活恢复全部错误次数');
  }

  #refill(): void {
    this.#setWrongNum(TRIES);
    this.initTips();
    this.state = 'waitTouch';
  }

  #setWrongNum(left: number): void {
    this.wrongNum = left;
    this.setText('remainLbl', `${left}`);
  }
}
