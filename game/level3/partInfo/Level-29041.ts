import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Box } from '../../stagecraft/BoxLevel.ts';
import type scene from './Level-29041.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

const PIECES = 6;
const [TOP, STEP] = [10, 48];
const onto = 'lanzi';

/** First the torn manual, then the rope that it asks for. It grows down from the basket. */
export default class Level29041 extends PartInfoLevelBase<typeof scene> {
  protected override readonly partInfo = {
    ...Object.fromEntries(Array.from({ length: 13 }, (_, i) => [i + 1, {}])),
    14: { precondition: [7, 8, 9, 10, 11, 12, 13] },
  };
  protected override readonly boxes = {
    liangyi: { id: 7, onto },
    bianzi: { id: 8, onto },
    yaodai: { id: 9, onto },
    dacong: { id: 10, onto },
    she: { id: 11, onto },
    miantiao: { id: 12, onto },
    weijin: { id: 13, onto },
    niusheng: { id: 14, onto },
    jiba: { id: 15, onto },
  } as const;

  protected override boxOf(node: Node): Box<NodeName<typeof scene>> {
    const piece = Number(/^pian(\d+)$/.exec(node.name)?.[1]);
    return piece ? { id: piece, onto: `kong${piece}`, within: 90 } : super.boxOf(node);
  }

  protected override do(id: number): void {
    if (id > PIECES) this.named(`after_${id}`).position = { x: 0, y: TOP - STEP * (this.completed.size - PIECES) };
    super.do(id);
    if (this.completed.size === PIECES) this.#readIt();
  }

  async #readIt() {
    await this.wait(1.6);
    this.hide('shuoming');
    this.show('huo');
  }

  /** They pull, and up they go. */
  protected override async winAnim(): Promise<void> {
    for (const who of ['cunmin', 'qiqiu'] as const) this.glide(who, { y: 90 }, 2.5);
    await super.winAnim();
  }
}
