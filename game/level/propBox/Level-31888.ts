import type scene from './Level-31888.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** Most of it goes on the bicycle. A tyre with a hole wants a plaster first. */
export default class Level31888 extends PropBoxLevelBase<typeof scene> {
  protected override readonly area = 'area_role';
  protected override readonly isRecipe = true;
  protected override readonly needs = { 1: [10], 8: [3] };

  protected override readonly boxes = {
    propBox_2: { id: 2, onto: 'area_boy' },
    propBox_5: { id: 5, onto: 'area_boy' },
    propBox_4: { id: 4, onto: 'area_dog' },
    clickBox_9: { id: 9, tap: 60, stays: true },
  } as const;

  protected override async winAnim() {
    this.state = 'over';
    await this.speak('win');
    this.glide('dogSk', { x: 30, y: -160 }, 0.5);
    const said = this.speak('win2');
    await this.wait(0.8);
    for (const name of ['bike', 'dogSk'] as const) this.glide(name, { x: 640 }, 1.6);

    await said;
    await this.speak('win3');
    this.suc();
  }
}
