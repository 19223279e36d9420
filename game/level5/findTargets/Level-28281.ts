import type { Node } from '../../../engine/node.ts';
import type { Gesture } from '../../stagecraft/gestures.ts';
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-28281.scene.ts';

/** A man has on him all that he looks for. */
export default class Level28281 extends FindTargetsLevelBase<typeof scene> {
  protected isLed = false;

  /** The hand over the last thing keeps still at first: the player finds out himself what he is holding. */
  protected override sign(thing: Node, gesture?: Gesture): void {
    if (this.isLed || thing.name !== 'phoneCover') super.sign(thing, gesture);
    this.isLed ||= thing.name === 'phoneCover';
  }
}
