import type { Node } from '../../../engine/node.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type scene from './Level-29044.scene.ts';
import { PiecesLevelBase } from './PiecesLevelBase.ts';

/** Holds the hands, and looks as if it could strike the bells. */
const BUTTON = 'piece8';
/** The case, the dial and its hands may be let go anywhere on what they belong on: nothing else fits there. */
const LARGE: readonly string[] = ['piece1', 'piece5', 'piece6', 'piece7'];
const ON_IT = 160;
/** The button, the bells and the feet may be let go half beside their places. */
const SMALL: readonly string[] = [BUTTON, 'piece9', 'piece10', 'piece11', 'piece12'];
const BESIDE_IT = 100;

/** The clock takes off from the table, and is gone before anybody has read it. */
export default class Level29044 extends PiecesLevelBase<typeof scene> {
  protected override nearFor(piece: Node): number {
    if (LARGE.includes(piece.name)) return ON_IT;
    return SMALL.includes(piece.name) ? BESIDE_IT : super.nearFor(piece);
  }
  protected override sticks(piece: Node): boolean {
    return piece.name === BUTTON && isAt(piece.worldMiddle, this.at('hammer'));
  }
  protected override back(piece: Node): void {
    if (this.sticks(piece)) this.refuse(piece, piece.worldMiddle);
    super.back(piece);
  }

  protected override async ending(): Promise<void> {
    await this.tell('win');
    this.setShown('traces', false);
    const [rise, away] = [{ y: 64 }, { y: 1300 }];
    await Promise.all([this.glide('slots', rise, 1), this.glide('after_win', rise, 1), this.tell('win_2')]);
    await Promise.all([this.glide('slots', away, 0.8), this.glide('after_win', away, 0.8)]);
    await this.tell('win_3');
  }
}
