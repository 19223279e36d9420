import { placeOn, slideTo } from '../../stagecraft/visitors.ts';
import type scene from './Level-31862.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** The last one in the queue goes round to the back, and stands at the end of the road behind his table. */
export default class Level31862 extends ReplyDuelLevel<typeof scene> {
  protected override async winAnim(): Promise<void> {
    if (this.visitor) await this.visitorLeaves(this.visitor);
    const goal = this.named('goal');
    this.follow('tai');
    await slideTo(this.named('lu'), goal, placeOn(this.named('game'), this.visits.road![1]!, goal));
    await super.winAnim();
  }
}
