import type scene from './Level-29033.scene.ts';
import { WordGridLevelBase } from './WordGridLevelBase.ts';

export default class Level29033 extends WordGridLevelBase<typeof scene> {
  price = 0;

  /** Every question has the whole grid. */
  protected override strike(): void {}

  protected override answeredWell(): void {
    this.price = Math.max(1, this.price) * 10;
    this.setText('scoreLabel', `￥${this.price}`);
  }
}
