import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/BoxLevel.ts';
import type scene from './Level-27205.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

const LID = 21;

/** First all that comes off, then all that goes on. */
export default class Level27205 extends ToolJobLevelBase<typeof scene> {
  protected override used(use: Use<NodeName<typeof scene>>) {
    super.used(use);
    if (use.id === LID) this.show('burger');
  }
}
