import { SwipeWallLevelBase } from '../../stagecraft/SwipeWallLevelBase.ts';
import type { WallRow } from '../../stagecraft/WallLevelBase.ts';
import type scene from './Level-27494.scene.ts';

export default class Level27494 extends SwipeWallLevelBase<typeof scene> {
  /** The panels show pictures, and don't name them. */
  protected override fillWallFrom(row: WallRow): void {
    super.fillWallFrom({ ...row, name1: '', name2: '', name3: '' });
  }
}
