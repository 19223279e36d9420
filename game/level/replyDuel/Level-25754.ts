import { distance } from '../../../engine/geometry.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import type scene from './Level-25754.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** From the wrist into the hand. */
const WRIST = 16;
const LAST = 8;

/** Her arm is as long as it has to be. It takes the place of her own one. */
export default class Level25754 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = { shou: { id: LAST, onto: 'jian', stays: true } } as const;

  override onLevelUpdate(seconds: number): void {
    super.onLevelUpdate(seconds);
    const [arm, hand] = [this.at('gebo'), this.at('shou')];
    const isStill = this.at('nv').get(Skeleton)?.current?.name === this.acts.idle;
    const isOut = hand.active && this.curStep === LAST && (isStill || this.awayFromHome(hand) > 1);
    arm.active = isOut;
    this.at('nvShen').active = isOut;
    this.at('nv').opacity = isOut ? 0 : 255;
    hand.opacity = isOut ? 255 : 0;
    if (!isOut) return;
    arm.width = distance(arm.position, hand.position) - WRIST;
    arm.angle = (Math.atan2(hand.y - arm.y, hand.x - arm.x) * 180) / Math.PI;
    hand.angle = arm.angle;
  }
}
