import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/BoxLevel.ts';
import type scene from './Level-29623.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

const COLDEST = -35;
const BY_STEP = 5;

/** Twelve steps of five degrees, and something warm to lean on. */
export default class Level29623 extends ToolJobLevelBase<typeof scene> {
  protected override used(use: Use<NodeName<typeof scene>>) {
    super.used(use);
    this.setText('degrees', `${COLDEST + BY_STEP * this.completed.size}°`);
  }
}
