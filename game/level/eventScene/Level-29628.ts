import type { Node } from '../../../engine/node.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type scene from './Level-29628.scene.ts';
import { LineMatchLevelBase } from './LineMatchLevelBase.ts';

const TRIES = 3;

/** Twelve lines, and three tries that a revive gives back. */
export default class Level29628 extends LineMatchLevelBase<typeof scene> {
  times = TRIES;

  protected override async incorrectAction(half: Node, answer: Node): Promise<void> {
    super.incorrectAction(half, answer);
    this.playRemoteSound(AUDIO_URL.ERROR);
    this.#setTimes(this.times - 1);
    if (this.times > 0) return;
    this.state = 'over';
    await this.offerRevive('您的选择次数已用完', () => this.#refill(), '复活恢复全部选择次数');
  }

  #refill(): void {
    this.#setTimes(TRIES);
    this.initTips();
    this.state = 'waitTouch';
  }

  #setTimes(left: number): void {
    this.times = left;
    this.setText('remainLbl', `${left}`);
  }
}
