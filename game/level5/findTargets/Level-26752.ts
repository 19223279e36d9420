import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-26752.scene.ts';

/** With the mirror open, the reader may be counted where he stands as well. */
export default class Level26752 extends FindTargetsLevelBase<typeof scene> {
  override refuse(thing: Node | undefined, at: Point): void {
    const mirror = this.named('himselfArea');
    if (mirror.valid && mirror.active && isAt(at, this.at('readerSk'))) this.find(mirror);
    else super.refuse(thing, at);
  }
}
