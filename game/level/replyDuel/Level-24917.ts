import type scene from './Level-24917.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** A girl asks the New Year's beast what relatives ask. Then a relative comes. */
export default class Level24917 extends ReplyDuelLevel<typeof scene> {
  protected override async winAnim(): Promise<void> {
    await this.speak('10003');
    await this.glide('beast', { x: 560 }, 0.6);
    await this.playFadeInAnim('last');
    await this.speak('10003_2', '10003_3');
    this.suc();
  }
}
