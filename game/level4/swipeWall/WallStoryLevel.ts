import type { NodeName, Scene } from '../../common/scene.ts';
import { DressUpLevel } from '../../level/flyingPanel/DressUpLevel.ts';

/** Walls come instead of panels, and a revive promises it in other words. */
export abstract class WallStoryLevel<
  S extends Scene = Scene,
  Role extends NodeName<S> = 'nv' & NodeName<S>,
> extends DressUpLevel<S, Role> {
  protected override get offer() {
    return '点击复活按钮恢复到错误操作前';
  }
}
