import { FallingPropsLevelBase } from './FallingPropsLevelBase.ts';
import type scene from './Level-27848.scene.ts';

/**
 * A girl in rags runs to the palace. With books and silver she gets more
 * charming at every step, and whatever she misses, the emperor notices.
 */
export default class Level27848 extends FallingPropsLevelBase<typeof scene> {
  protected readonly stages = [720, 1250, 2050, 2780, 3480, 8560, 9460];

  stage = 1;
  protected showStage(stage: number): void {
    this.stage = stage;
    for (const role of ['nv', 'jiesuan_nv'] as const) this.playAnimation(role, `ren${stage as 1}`);
  }

  protected override async initS3(isWon: boolean): Promise<void> {
    this.playAnimation('huangshang', isWon ? 'animation' : 'animation2');
    await this.glide('huangshang', { x: 190 }, 1);
    if (isWon) {
      this.playAnimation('jiesuan_nv', 'stunned');
      await this.speak('zuoye');
    } else this.playAnimation('jiesuan_nv', `refused${this.stage as 1}`);
    await super.initS3(isWon);
  }
}
