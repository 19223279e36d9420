import type scene from './Level-25866.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Behind the curtain stands his mother, for all to see. */
export default class Level25866 extends ReplyDuelLevel<typeof scene> {
  protected override async deed(): Promise<void> {
    this.state = 'checkWin';
    this.hide('yingzi');
    await this.wait(0.8);
    return super.deed();
  }
}
