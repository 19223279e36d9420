import { Label } from '../../../engine/label.ts';
import type { NodeName } from '../../common/scene.ts';
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-29034.scene.ts';

/** Everything that is found is only called by its number: it is the same once more. */
export default class Level29034 extends FindTargetsLevelBase<typeof scene> {
  protected override found(name: NodeName<typeof scene>) {
    this.named(`card${name}`).child('name')!.get(Label)!.text = `同款${this.findCount}`;
    return super.found(name);
  }
}
