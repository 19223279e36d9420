import type { Coin } from './CoinBoard.ts';
import { FallingStonesLevelBase } from './FallingStonesLevelBase.ts';
import type scene from './Level-29185.scene.ts';

/** A king wants the stones off his roof of coins, and pays for it with the coins. */
export default class Level29185 extends FallingStonesLevelBase<typeof scene> {
  protected hasPaid = false;

  /** He mourns every coin. */
  protected override async cleanCells(coins: readonly Coin[]) {
    super.cleanCells(coins);
    if (!this.hasPaid && !this.isSpeaking) {
      this.hasPaid = true;
      this.speak('first');
    }
    await this.playAnimation('guowang', 'weeps', false);
    this.playAnimation('guowang', 'animation');
  }

  protected async ending() {
    this.hide('nv');
    this.show('nv2');
    this.playAnimation('guowang', 'shengli');
    await this.comeForward({ guowang: -150, nv2: 150 });
    await this.speak('win', 'win2', 'win3');
  }

  protected loseAnim() {
    this.comeForward({ nv: 255 });
    return this.bury('guowang');
  }
}
