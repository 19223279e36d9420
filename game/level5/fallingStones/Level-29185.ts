import { tween } from '../../../engine/tween.ts';
import { FallingStonesLevelBase } from './FallingStonesLevelBase.ts';
import type scene from './Level-29185.scene.ts';

/** A king wants the stones off his roof of coins, and pays for it with the coins. */
export default class Level29185 extends FallingStonesLevelBase<typeof scene> {
  override useCountDown = true;

  protected override playStart() {
    super.playStart();
    this.speak('start', 'start2');
  }

  protected async winAnim() {
    this.hide('nv');
    this.show('nv2');
    this.playAnimation('guowang', 'shengli');
    for (const [name, x] of [
      ['guowang', -150],
      ['nv2', 150],
    ] as const) {
      tween(this.at(name)).to(0.6, { x, y: -520, scaleX: 0.8, scaleY: 0.8 }, 'backOut').start();
    }
    await this.wait(0.6);
    await this.speak('win', 'win2');
  }

  protected async loseAnim() {
    this.playAnimation('guowang', 'buried');
    await this.speak('lose');
  }
}
