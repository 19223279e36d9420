import type scene from './Level-29485.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** The bride stays with her prince. */
export default class Level29485 extends VisitorLevelBase<typeof scene> {
  protected override get leavesInTheEnd(): boolean {
    return false;
  }
}
