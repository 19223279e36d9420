import type scene from './Level-30175.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

const BACK_SECONDS = 2.5;

/** She comes back from her last errand as well, and only then the thief thinks that he can go. */
export default class Level30175 extends VisitorLevelBase<typeof scene> {
  protected override async goOn(): Promise<void> {
    if (this.isFinish()) {
      await this.updateRoleState();
      await this.wait(BACK_SECONDS);
    }
    await super.goOn();
  }
}
