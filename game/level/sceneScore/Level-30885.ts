import type scene from './Level-30885.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

/** He has a biscuit in his pocket, and somebody lives in the crack beside him. */
export default class Level30885 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = {
    koudai: { swipe: 'up', brings: ['binggan'] },
    binggan: { id: 6, onto: 'liefeng' },
  } as const;

  /** In the last round the fish stays where it is. */
  protected override async loseAnim() {
    if (this.curStep === this.stepCount) await this.tell('rests');
    else await super.loseAnim();
  }
}
