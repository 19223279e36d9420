import type { Node } from '../../../engine/node.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type scene from './Level-29033.scene.ts';
import { WordGridLevelBase } from './WordGridLevelBase.ts';

export default class Level29033 extends WordGridLevelBase<typeof scene> {
  price = 0;

  /** Every question has the whole grid. */
  protected override strike(): void {}

  protected override verdict(isRight: boolean, at?: Node): void {
    super.verdict(isRight, at);
    if (!isRight) this.playRemoteSound(AUDIO_URL.LIGHTNINGSTROKE);
  }
  protected override answeredWell(): void {
    this.price = Math.max(1, this.price) * 10;
    this.setText('scoreLabel', `￥${this.price}`);
  }
}
