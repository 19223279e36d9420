import type scene from './Level-31888.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** The dog wants to eat before he goes, and the tyre to be pumped up before it gets an engine. */
export default class Level31888 extends PropBoxLevelBase<typeof scene> {
  protected override readonly isRecipe = true;

  protected override async winAnim() {
    this.state = 'over';
    await this.speak('win');
    const said = this.speak('win2');
    await this.wait(0.8);
    this.glide('chong', { x: 255 }, 1.6);
    await said;
    await this.speak('win3');
    this.suc();
  }
}
