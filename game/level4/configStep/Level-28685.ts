import { LEVEL_WIDTH } from '../../common/window.ts';
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28685.scene.ts';

/** Once she has knocked him over, she runs out, and the scene changes. */
export default class Level28685 extends DoorCheckLevelBase<typeof scene> {
  protected override async changeScene(change: () => void): Promise<void> {
    this.follow('leave');
    await this.glide('niang', { x: -LEVEL_WIDTH }, 1);
    await super.changeScene(change);
  }
}
