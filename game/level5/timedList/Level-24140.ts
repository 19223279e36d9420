import type { Node } from '../../../engine/node.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type scene from './Level-24140.scene.ts';
import { LoosePiecesLevelBase } from './LoosePiecesLevelBase.ts';

const PRAISES = 3;

/** The dishes are in a box, and lie in the tray when it is opened. On a wrong spot of the board they cost a heart. */
export default class Level24140 extends LoosePiecesLevelBase<typeof scene> {
  protected override readonly boxes = { box: { does: () => this.#open() } };
  protected override readonly stays = false;
  protected praised = 0;

  #open(): void {
    for (const { id } of this.rows) this.setShown(`item${id}`, true);
    this.actOut('opened');
  }

  protected override back(box: Node): void {
    const isPriced = this.pieceOf(box) && isAt(box.worldPosition, this.at('slate'));
    if (isPriced) {
      this.answered();
      this.verdict(false, box);
      this.mistake('', [`wrong${this.mistakes.made + 1}`]);
    }
    super.back(box);
  }

  /** Everything is told by the owner, so that nothing hides the prices. */
  protected override sayOver(_dish: Node, line: string): void {
    this.speakIn('owner', line);
  }

  protected override linesWith(): readonly string[] {
    return [`praise${(this.praised++ % PRAISES) + 1}`];
  }
}
