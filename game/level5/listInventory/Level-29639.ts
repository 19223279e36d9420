import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/BoxLevel.ts';
import type scene from './Level-29639.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

const COLDEST = -30;
const BY_STEP = 5;

/** Each step is five degrees. What he does to the stove is up to nobody. */
export default class Level29639 extends ToolJobLevelBase<typeof scene> {
  protected override used(use: Use<NodeName<typeof scene>>) {
    super.used(use);
    this.setText('degrees', `${COLDEST + BY_STEP * this.completed.size}°`);
  }

  protected override async winAnim() {
    this.hide('roommate');
    await super.winAnim();
  }
}
