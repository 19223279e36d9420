import { SwipeWallLevelBase } from '../../stagecraft/SwipeWallLevelBase.ts';
import type scene from './Level-30214.scene.ts';

/** The robot also goes to a part that is tapped. */
export default class Level30214 extends SwipeWallLevelBase<typeof scene, 'ji'> {
  protected override tapped(item: 1 | 2): void {
    this.swipeRole(this.thingAt(1) === item ? 1 : 2);
  }
}
