import type scene from './Level-29530.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** What a crowd likes to hear, and what it doesn't. */
export default class Level29530 extends ReplyDuelLevel<typeof scene> {
  protected override async winAnim() {
    this.glide('zuo', { x: -620 }, 1);
    this.glide('ren', { x: -760 }, 1.4);
    await super.winAnim();
  }
}
