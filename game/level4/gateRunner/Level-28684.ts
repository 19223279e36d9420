import { RunLevelBase } from './RunLevelBase.ts';

/** Whom to save is no question for a father with a first-aid box. */
export default class Level28684 extends RunLevelBase {
  /** The first time he is let go too early he says so. */
  protected override letGo(): void {
    const wasAside = Math.abs(this.named('role').x) > this.reach;
    super.letGo();
    if (!wasAside || !this.named('wall').active || this.remarked.has('slips')) return;
    this.remarked.add('slips');
    this.tell('slips');
  }

  /** Mother first, and the baby takes it personally. */
  protected override async loseAnim(): Promise<void> {
    const isOffended = this.named('after_6_1').active;
    await this.wait(0.5);
    await this.close('lostMap');
    if (isOffended) await this.wait(1.5);
    else await this.tell('lost', 'lost_2');
  }
}
