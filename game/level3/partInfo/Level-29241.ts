import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Box } from '../../stagecraft/BoxLevel.ts';
import type scene from './Level-29241.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

const PIECES = 9;
const [TOP, STEP, X] = [340, 21, -20];

/** First the picture, then the rope that its man asks for. It grows with whatever is knotted to it. */
export default class Level29241 extends PartInfoLevelBase<typeof scene> {
  protected override readonly partInfo = 16;
  protected override readonly boxes = {
    weijin: { id: 10, onto: 'ren' },
    kuzi: { id: 11, onto: 'ren' },
    erji: { id: 12, onto: 'ren' },
    miantiao: { id: 13, onto: 'ren' },
    lingdai: { id: 14, onto: 'ren' },
    haidai: { id: 15, onto: 'ren' },
    tiaosheng: { id: 16, onto: 'ren' },
    dengsheng: { id: 17, onto: 'ren' },
  } as const;

  protected override boxOf(node: Node): Box<NodeName<typeof scene>> {
    const piece = Number(/^pian(\d+)$/.exec(node.name)?.[1]);
    return piece ? { id: piece, onto: `kong${piece}`, within: 90 } : super.boxOf(node);
  }

  protected override do(id: number): void {
    if (id > PIECES) {
      const knot = this.named(`after_${id}`);
      knot.position = { x: X, y: TOP - STEP * (this.completed.size - PIECES) };
    }
    super.do(id);
    if (this.completed.size === PIECES) this.#comeAlive();
  }

  #comeAlive() {
    this.hide('ban');
    this.show('huole', 'huo', 'nv');
  }

  protected override async winAnim(): Promise<void> {
    this.hide('ren', 'sheng');
    await super.winAnim();
  }
}
