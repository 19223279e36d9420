import { distance } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type scene from './Level-26592.scene.ts';
import { PiecesLevelBase } from './PiecesLevelBase.ts';

/** What is glued on has no outline in the picture: in a wrong place somebody tells what to look for. */
export default class Level26592 extends PiecesLevelBase<typeof scene> {
  protected override back(piece: Node) {
    super.back(piece);
    const slot = this.named(piece.name.replace('piece', 'slot') as 'slot1');
    const isEarly = distance(piece.worldMiddle, slot.worldMiddle) < this.nearFor(piece); // told already what comes first
    if (!isEarly && isAt(piece.worldPosition, this.named('frame'))) this.remarkOn(piece, piece.worldPosition);
  }
}
