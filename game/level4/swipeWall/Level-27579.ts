import { WallMakeoverLevelBase } from '../../stagecraft/WallMakeoverLevelBase.ts';
import type scene from './Level-27579.scene.ts';

/** She dances for somebody who doesn't look away. */
export default class Level27579 extends WallMakeoverLevelBase<typeof scene> {
  /** In the empress's crown, or as round as she is in her padded coat, he takes her for the empress. */
  protected override async loseAnim(): Promise<void> {
    await this.goToResult();
    const isTaken = (['s2_2_0', 's7_2_0'] as const).some(slot => this.figure('nv').slotAlpha(slot) === 1);
    await this.tell(isTaken ? 'crown' : 'lost', 'lost_2');
  }
}
