import type scene from './Level-29903.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** The animal of the floor where he loses gets the noodles. */
export default class Level29903 extends ReplyDuelLevel<typeof scene> {
  protected override async loseAnim(): Promise<void> {
    this.named('eaters').children[this.curStep - 1]!.active = true;
    await super.loseAnim();
  }
}
