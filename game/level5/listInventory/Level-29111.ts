import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/BoxLevel.ts';
import type scene from './Level-29111.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

const AT_FIRST = 0.58;
/** His face stays out of it. */
const [WIDER, HIGHER] = [0.047, 0.02];

/** With each thing he is a little rounder. */
export default class Level29111 extends ToolJobLevelBase<typeof scene> {
  protected override used(use: Use<NodeName<typeof scene>>) {
    super.used(use);
    this.show('coat');
    this.at('coat').scaleX = AT_FIRST + WIDER * this.completed.size;
    this.at('coat').scaleY = AT_FIRST + HIGHER * this.completed.size;
  }
}
