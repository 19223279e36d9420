import type { NodeName } from '../../common/scene.ts';
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-25733.scene.ts';

/** Whoever has tried on the owl may look at what it wears. */
export default class Level25733 extends FindTargetsLevelBase<typeof scene> {
  protected override found(name: NodeName<typeof scene>) {
    if (name === 'owl') this.reveal('glasses');
    return super.found(name);
  }
}
