import type scene from './Level-30026.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

const HOTTEST = 45;
const DEGREES = 2;

/** Cool things take off two degrees. The warm air conditioner and the fire sprinkler are both in sight. */
export default class Level30026 extends PropBoxLevelBase<typeof scene> {
  protected override showProgress(): void {
    this.setText('lblValue', `温度：${HOTTEST - DEGREES * this.curStep}`);
  }
}
