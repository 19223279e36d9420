import type scene from './Level-30175.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** She comes back from her last errand as well, and only then the thief thinks that he can go. */
export default class Level30175 extends VisitorLevelBase<typeof scene> {
  protected override get leavesInTheEnd(): boolean {
    return true;
  }
}
