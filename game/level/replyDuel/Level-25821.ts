import type scene from './Level-25821.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Everything can be negotiated, and nothing has to be. */
export default class Level25821 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    anniu_box: { id: 5, tap: 15, does: () => this.show('off') },
  } as const;
}
