import type scene from './Level-26535.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Every answer has to hide what can nearly be seen. */
export default class Level26535 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    dou_box: { id: 5, doubleTap: 'dou', does: () => this.show('hongshu') },
  } as const;
}
