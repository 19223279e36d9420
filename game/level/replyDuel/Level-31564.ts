import type scene from './Level-31564.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Whatever she says is heard on both sides. */
export default class Level31564 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    zhuo_box: { id: 4, onto: 'zhongjian', does: () => this.show('zhuo') },
  } as const;
}
