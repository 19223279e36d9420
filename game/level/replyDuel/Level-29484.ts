import type scene from './Level-29484.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Then his foot arrives. */
const KICK_SECONDS = 0.6;
const FLIGHT_SECONDS = 0.9;

export default class Level29484 extends ReplyDuelLevel<typeof scene> {
  /** He kicks when she has said who she is. */
  protected override async loseAnim(): Promise<void> {
    await super.loseAnim();
    this.follow('kick');
    await this.wait(KICK_SECONDS);
    this.follow('hit');
    await this.wait(FLIGHT_SECONDS);
  }
}
