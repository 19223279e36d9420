import type scene from './Level-25690.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Somebody speaks from behind a curtain, and it can be drawn aside in the end. */
export default class Level25690 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    lianzi_box: { id: 5, swipe: 'right', does: () => this.show('open') },
  } as const;
}
