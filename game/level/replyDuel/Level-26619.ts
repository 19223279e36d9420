import type { Node } from '../../../engine/node.ts';
import { placeOn } from '../../stagecraft/visitors.ts';
import type scene from './Level-26619.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Nine women for one man, and a matchmaker between them. */
export default class Level26619 extends ReplyDuelLevel<typeof scene> {
  /** Each comes from where the last one went. */
  protected override entranceOf(visitor: Node) {
    return placeOn(this.named('game'), this.visits.to!, visitor);
  }
}
