import type scene from './Level-30175.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** Each look round the room finds one thing less. With a cup of water she would stay. */
export default class Level30175 extends VisitorLevelBase<typeof scene> {
  protected override readonly boxes = {
    slideBox_5: { id: 5, swipe: 'left' },
    propBox_1: { id: 1, onto: 'area_boy' },
    propBox_8: { id: 8, onto: 'area_boy' },
    propBox_11: { id: 11, onto: 'area_role' },
  } as const;

  protected override async winAnim() {
    this.state = 'over';
    await this.speak('win');
    this.hide('lid');
    this.show('fatherSk');
    await this.speak('win2', 'win3', 'win4');
    this.suc();
  }
}
