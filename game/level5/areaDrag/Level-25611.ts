import { AreaPartLevelBase } from './AreaPartLevelBase.ts';
import type scene from './Level-25611.scene.ts';

const ROPE = 12;

/** The axe is for the branch before the bird, and for the rope of the chicken once it is one again. */
export default class Level25611 extends AreaPartLevelBase<typeof scene> {
  protected readonly tipsCatch = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, ROPE];
  protected override readonly opening = ['start', 'start2'] as const;
  protected override readonly reactions = { 6: { brings: ['futouTarget1', 'egg'] } } as const;

  protected override readonly boxes = {
    menguan: { doubleTap: 'door', brings: ['menkai', 'area_7'] },
    futouDrag: {
      uses: [
        { for: ROPE, onto: 'futouTarget1', stays: true, does: () => this.useTool('futouDrag', () => this.#cutRope()) },
        {
          onto: 'futouTarget2',
          stays: true,
          makes: ['area_10'],
          does: () => this.useTool('futouDrag', () => this.#cutBranch()),
        },
      ],
      lifted: () => this.playAnimation('nan', 'animation2'),
      putBack: () => this.playAnimation('nan', 'animation'),
    },
  } as const;

  async #cutRope() {
    await this.wait(1);
    await this.playFadeOutAnim('shengzi', 0.5);
    this.hide('futouTarget1');
    await this.playAnimation('new_6', 'animation3', false);
    this.hide('new_6');
    this.finishByIndex(ROPE);
  }

  /** The last sack isn't quite empty, and he is no keeper by birth. */
  protected override async winAnim(): Promise<void> {
    this.hide('futouDrag');
    await this.tell('win', 'win2');
    this.suc();
  }

  async #cutBranch() {
    await this.wait(1);
    this.hide('futouTarget2');
    await this.glide('shuzhi', { y: -190 }, 0.3);
    await this.playFadeOutAnim('shuzhi');
  }
}
