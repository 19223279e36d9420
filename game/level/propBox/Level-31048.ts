import type scene from './Level-31048.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** Things that come too early hurt him, and cost a try. */
export default class Level31048 extends PropBoxLevelBase<typeof scene> {
  protected override tellEarly(...told: Parameters<PropBoxLevelBase['tellEarly']>) {
    super.tellEarly(...told);
    this.moveHead('aside:no', told[1]);
    this.miss();
  }
}
