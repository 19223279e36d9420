import type { Node } from '../../../engine/node.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type scene from './Level-29044.scene.ts';
import { PiecesLevelBase } from './PiecesLevelBase.ts';

const INSIDE = ['piece2', 'piece3', 'piece4'];

/** What is inside fits only where it turns or holds, and the clock takes off from the table. */
export default class Level29044 extends PiecesLevelBase<typeof scene> {
  protected override back(piece: Node) {
    super.back(piece);
    if (INSIDE.includes(piece.name) && isAt(piece.worldPosition, this.named('slot1')) && this.completed.has(1))
      this.refuse(piece, piece.worldPosition);
  }

  protected override async winAnim(): Promise<void> {
    await this.tell('win');
    this.setShown('traces', false);
    const rise = { y: 64 };
    await Promise.all([this.glide('slots', rise, 1), this.glide('after_win', rise, 1), this.tell('win_2')]);
  }
}
