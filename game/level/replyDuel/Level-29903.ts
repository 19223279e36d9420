import type { Node } from '../../../engine/node.ts';
import type scene from './Level-29903.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Everybody wants two minutes, and he has five. */
export default class Level29903 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    chuang_box: { id: 4, swipe: 'right' },
  } as const;

  /** The last one is locked in, and stands behind his window. */
  protected override visitorComes(visitor: Node) {
    if (this.curStep === 4) this.show('chuang_box');
    return super.visitorComes(visitor);
  }
}
