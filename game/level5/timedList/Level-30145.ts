import type { Node } from '../../../engine/node.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type scene from './Level-30145.scene.ts';
import { ListPictureLevelBase } from './ListPictureLevelBase.ts';

/** Everybody wants to put the pot on the fire, where nothing is missing. */
export default class Level30145 extends ListPictureLevelBase<typeof scene> {
  protected override back(box: Node): void {
    super.back(box);
    if (isAt(box.worldPosition, this.named('hearth'))) this.refuse(box, box.worldPosition);
  }
}
