import type scene from './Level-25866.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Whoever wants to rob this bank has to do it by the rules. */
export default class Level25866 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    lianzi_box: { id: 6, swipe: 'right', does: () => this.show('jing') },
  } as const;
}
