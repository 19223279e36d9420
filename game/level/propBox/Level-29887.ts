import type scene from './Level-29887.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** Everything calms him a little. Money frightens him. */
export default class Level29887 extends PropBoxLevelBase<typeof scene> {
  protected override readonly area = 'area_role';
}
