import type scene from './Level-29594.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** She leaves upwards and arrives from below, on the floor where she was. */
export default class Level29594 extends VisitorLevelBase<typeof scene> {
  protected override readonly area = 'area_stairs';
  protected override readonly way = { x: 330, y: 260 };
}
