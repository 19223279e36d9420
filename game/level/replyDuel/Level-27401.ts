import { CheckpointLevel } from './CheckpointLevel.ts';
import type scene from './Level-27401.scene.ts';

/** A hotel gives breakfast to its guests, and the whole street has breakfast there. */
export default class Level27401 extends CheckpointLevel<typeof scene> {
  protected override readonly boxes = {
    guaizhang: { id: 5, doubleTap: 'guaizhang', does: () => this.reveal() },
    waimaibao: { id: 7, onto: 'lajitong', does: () => this.reveal() },
  } as const;

  protected override updateChooseView(): void {
    this.setShown('guaizhang', this.curStep === 5);
    this.setShown('waimaibao', this.curStep === 7);
    super.updateChooseView();
  }

  /** Whoever gave the orders has been hungry as well. */
  protected override async winAnim(): Promise<void> {
    if (this.visitor) await this.visitorLeaves(this.visitor);
    this.show('laoban');
    await this.tell('10003', '10003_2');
    await this.playFadeInAnim('zhenlaoban');
    await this.tell('10003_3', '10003_4');
    this.suc();
  }
}
