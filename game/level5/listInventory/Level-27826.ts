import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/BoxLevel.ts';
import type scene from './Level-27826.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** What holds the cover comes off first, and is put back last. */
export default class Level27826 extends ToolJobLevelBase<typeof scene> {
  protected override used(use: Use<NodeName<typeof scene>>) {
    super.used(use);
    if (use.id === 5) this.show('inside');
    if (use.id === 11) this.hide('after_10', 'inside');
  }
}
