import type scene from './Level-28063.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** She lives downwards, and comes up for whatever is missing. */
export default class Level28063 extends VisitorLevelBase<typeof scene> {
  protected override readonly way = { x: 0, y: -420 };
}
