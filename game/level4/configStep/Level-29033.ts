import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type scene from './Level-29033.scene.ts';
import { WordGridLevelBase } from './WordGridLevelBase.ts';

export default class Level29033 extends WordGridLevelBase<typeof scene> {
  price = 0;

  protected override answeredWell(): void {
    this.price = Math.max(1, this.price) * 10;
    this.setText('scoreLabel', `￥${this.price}`);
  }

  /** A wrong word strikes like lightning. */
  protected override mistake(tip: string, says: readonly string[]): Promise<boolean> {
    this.playRemoteSound(AUDIO_URL.LIGHTNINGSTROKE);
    return super.mistake(tip, says);
  }
}
