import type scene from './Level-26670.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** A hint has to be about rings, and still be a hint. */
export default class Level26670 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    lianzi_box: { id: 5, swipe: 'right', does: () => this.show('jiaren') },
  } as const;
}
