import type scene from './Level-26748.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

const OUT = { x: 640 };

export default class Level26748 extends MakeOverLevelBase<typeof scene> {
  protected override async loseAnim(): Promise<void> {
    await super.loseAnim();
    this.playAnimation('nan', 'tao');
    await this.glide('nan', OUT, 1);
  }
}
