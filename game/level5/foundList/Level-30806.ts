import { FoundListLevelBase } from './FoundListLevelBase.ts';
import type scene from './Level-30806.scene.ts';

export default class Level30806 extends FoundListLevelBase<typeof scene> {
  protected override async winAnim() {
    await this.wait(2);
    await this.speak('win');
    this.show('boxes');
    this.playAnimation('husband', 'shops');
    this.playAnimation('wife', 'faints');
    await this.speak('win_2');
  }
}
