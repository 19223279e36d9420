import type scene from './Level-30175.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

const BACK_SECONDS = 2.5;

/** She comes back from her last errand as well, and only then the thief thinks that he can go. */
export default class Level30175 extends VisitorLevelBase<typeof scene> {
  /** What she misses comes to her mind when she is back, not on her way out. */
  protected override wishNow(): readonly string[] {
    return [];
  }
  protected override async updateRoleState(): Promise<void> {
    await super.updateRoleState();
    const [wish] = this.isFinish() ? [] : super.wishNow();
    if (!wish) return;
    this.hear(wish);
    this.remark(wish);
  }

  protected override async goOn(): Promise<void> {
    if (this.isFinish()) {
      await this.updateRoleState();
      await this.wait(BACK_SECONDS);
    }
    await super.goOn();
  }
}
