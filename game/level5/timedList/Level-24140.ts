import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import type { NodeName } from '../../common/scene.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type scene from './Level-24140.scene.ts';
import { ListPictureLevelBase } from './ListPictureLevelBase.ts';

const PRAISES = 3;
const SCOLD_SECONDS = 2;
const DISHES = Array.from({ length: 16 }, (_, i) => `item${i + 1}` as NodeName<typeof scene>);

/** The dishes are in a box, and lie in the tray when it is opened. On a wrong spot of the board they cost a heart. */
export default class Level24140 extends ListPictureLevelBase<typeof scene> {
  protected override readonly boxes = { box: { brings: DISHES, does: () => void this.actOut('opened') } };
  protected override readonly stays = false;
  protected praised = 0;
  scolded = 0;

  protected override back(box: Node): void {
    const isPriced = this.pieceOf(box) && isAt(box.worldPosition, this.at('slate'));
    if (isPriced) {
      this.saveDeed();
      this.verdict(false, box);
      this.#scold();
      this.mistake('', [`wrong${this.mistakes.made + 1}`]);
    }
    super.back(box);
  }

  /** The owner is angry for as long as he says so. After the third mistake he stays it. */
  async #scold(): Promise<void> {
    const chef = this.at('chef').get(Skeleton)!;
    const mine = ++this.scolded;
    chef.play('scolds');
    await this.wait(SCOLD_SECONDS);
    if (mine === this.scolded && chef.current?.name === 'scolds') chef.play('animation');
  }

  /** Everything is told by the owner, so that nothing hides the prices. */
  protected override sayOver(_dish: Node, line: string): void {
    this.speakIn('owner', line);
  }

  protected override linesWith(id: number): readonly string[] {
    return [`praise${(this.praised++ % PRAISES) + 1}_${id}`];
  }
}
