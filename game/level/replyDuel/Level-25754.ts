import { distance } from '../../../engine/geometry.ts';
import type scene from './Level-25754.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** From the wrist into the hand. */
const WRIST = 16;

/** Her arm is as long as it has to be. */
export default class Level25754 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = { shou: { id: 8, onto: 'jian', stays: true } } as const;

  override onLevelUpdate(seconds: number): void {
    super.onLevelUpdate(seconds);
    const [arm, hand] = [this.at('gebo'), this.at('shou')];
    arm.active = hand.active && this.awayFromHome(hand) > 1;
    if (!arm.active) return;
    arm.width = distance(arm.position, hand.position) - WRIST;
    arm.angle = (Math.atan2(hand.y - arm.y, hand.x - arm.x) * 180) / Math.PI;
    hand.angle = arm.angle;
  }
}
