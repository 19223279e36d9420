import { tween } from '../../../engine/tween.ts';
import type scene from './Level-31576.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** She looks smaller in the door. */
const FAR = 0.7;

export default class Level31576 extends ReplyDuelLevel<typeof scene> {
  protected override async winAnim(): Promise<void> {
    const her = this.named('after_start');
    tween(her)
      .to(1, { scaleX: her.scaleX * FAR, scaleY: her.scaleY * FAR })
      .start();
    await super.winAnim();
  }
}
