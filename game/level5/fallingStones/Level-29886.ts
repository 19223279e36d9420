import { Body } from '../../../engine/physics.ts';
import { tween } from '../../../engine/tween.ts';
import { FallingStonesLevelBase } from './FallingStonesLevelBase.ts';
import type scene from './Level-29886.scene.ts';

/** How far each wall comes in while the time runs. */
const CLOSES_BY = 150;

/** Walls push the balls together over the board. */
export default class Level29886 extends FallingStonesLevelBase<typeof scene> {
  protected override readonly columns = 10;
  protected override readonly counted = '总球：';

  protected override initNode() {
    super.initNode();
    for (const wall of [this.at('qiang'), this.at('topqiang')]) wall.put(new Body(), { fixed: true });
  }

  protected override playStart() {
    super.playStart();
    this.speak('start', 'start2');
  }

  protected override playMove() {
    for (const [wall, by] of [
      [this.at('qiang'), CLOSES_BY],
      [this.at('topqiang'), -CLOSES_BY],
    ] as const)
      tween(wall).by(this.allTime, { x: by }).start();
    this.after(this.allTime / 4, () => this.state === 'waitTouch' && this.speak('half'));
  }
  protected override stopMove() {
    for (const wall of [this.at('qiang'), this.at('topqiang')]) wall.stopTweens();
  }

  protected override handleClean() {
    if (!this.named('ready').active) this.speak('early');
    super.handleClean();
  }

  protected async winAnim() {
    this.playAnimation('guowang', 'shengli');
    this.playAnimation('nv2', 'claps');
    await this.comeForward({ guowang: -150, nv2: 150 });
    await this.speak('win', 'win2');
  }

  protected async loseAnim() {
    this.playAnimation('guowang', 'weeps');
    await this.speak('lose');
  }
}
