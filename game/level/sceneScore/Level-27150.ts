import type scene from './Level-27150.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level27150 extends MakeOverLevelBase<typeof scene> {
  /** Her legs are still red when they are thinner. */
  protected override dress(name: string): void {
    super.dress(name);
    if (this.curStep !== 4) return;
    if (this.myChoose.includes('lazhi')) this.change('nv1', { shows: ['hongzhong'] });
    if (this.myChoose.includes('tuomao')) this.change('nv1', { shows: ['guomin'] });
  }
  /** She puts the dumbbell down. */
  protected override async nextStep(): Promise<void> {
    this.change('nv1', { hides: ['yaling_3'] } as never);
    return super.nextStep();
  }
  /** He turns back to the stewardess. */
  protected override async loseAnim(): Promise<void> {
    await super.loseAnim();
    this.playAnimation('nan', 'liao');
    this.show('aixin');
    await this.wait(1);
  }
}
