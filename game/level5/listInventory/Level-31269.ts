import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/BoxLevel.ts';
import type scene from './Level-31269.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

const CLEAN = 12;

/** The shoes first, and then what was in them. */
export default class Level31269 extends ToolJobLevelBase<typeof scene> {
  protected override used(use: Use<NodeName<typeof scene>>) {
    super.used(use);
    if (use.id === CLEAN) this.show('cleanLace', 'cleanInsole');
  }
}
