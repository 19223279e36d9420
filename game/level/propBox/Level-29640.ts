import type scene from './Level-29640.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** Eleven times three, and seventeen are left. Two things cost all that he has. */
export default class Level29640 extends PropBoxLevelBase<typeof scene> {
  protected override readonly area = 'area_role';

  protected override setProgressNum() {
    super.setProgressNum();
    this.setText('lblValue', `${50 - 3 * this._curStep}`);
  }
}
