import type scene from './Level-27150.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level27150 extends MakeOverLevelBase<typeof scene> {
  /** The hair that is left fits her thinner legs. */
  protected override dress(name: string): void {
    super.dress(name);
    if (this.curStep === 4 && !this.myChoose.includes('guamao')) this.change('nv1', { shows: ['shoumao'] });
  }
  /** He turns back to the stewardess. */
  protected override async loseAnim(): Promise<void> {
    await super.loseAnim();
    this.playAnimation('nan', 'liao');
    this.show('aixin');
    await this.wait(1);
  }
}
