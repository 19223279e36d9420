import { FallingStonesLevelBase } from './FallingStonesLevelBase.ts';
import type scene from './Level-29186.scene.ts';

/** A monkey under a mountain wants to turn over. */
export default class Level29186 extends FallingStonesLevelBase<typeof scene> {
  protected override readonly onTop = 999;

  protected async winAnim() {
    this.playAnimation('guowang', 'shengli');
    this.at('guowang').angle = -90;
    this.hide('nv2');
    this.show('nv3');
    this.playAnimation('nv3', 'talk');
    await this.comeForward({ guowang: -330, nv3: 190 });
    await this.speak('win', 'win2', 'win3');
  }

  protected loseAnim() {
    return this.bury('guowang');
  }
}
