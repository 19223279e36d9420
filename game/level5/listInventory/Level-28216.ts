import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/BoxLevel.ts';
import type scene from './Level-28216.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

const AT_FIRST = 0.5;
const BY_STEP = 0.085;

/** Whatever goes in, the dough grows. */
export default class Level28216 extends ToolJobLevelBase<typeof scene> {
  protected override used(use: Use<NodeName<typeof scene>>) {
    super.used(use);
    this.at('lump').scale = AT_FIRST + BY_STEP * this.completed.size;
  }
}
