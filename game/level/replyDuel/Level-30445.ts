import type scene from './Level-30445.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Three people, and each proves that it is another one's turn. */
export default class Level30445 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    daizi_box: { id: 4, hold: 1, stays: true },
  } as const;

  protected override async winAnim() {
    this.glide('daizi_box', { x: 560 }, 2);
    await super.winAnim();
  }
}
