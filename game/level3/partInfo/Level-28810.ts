import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Box } from '../../stagecraft/BoxLevel.ts';
import type scene from './Level-28810.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** Whatever can't be is touched. In the end all of it comes back. */
export default class Level28810 extends PartInfoLevelBase<typeof scene> {
  protected override boxOf(node: Node): Box<NodeName<typeof scene>> {
    const fault = /^cuo(\d+)$/.exec(node.name)?.[1];
    return fault ? { id: Number(fault), tap: 30 } : super.boxOf(node);
  }

  protected override async winAnim(): Promise<void> {
    await this.tell('win', 'win2');
    for (const id of this.partIds) {
      this.setShown(`after_${id}`, false);
      this.setShown(`cuo${id}`, true);
    }
    await this.tell('win3');
    this.suc();
  }
}
