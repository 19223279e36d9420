import type { Node } from '../../../engine/node.ts';
import type scene from './Level-31310.scene.ts';
import { StepGateListLevelBase } from './StepGateListLevelBase.ts';

/** Water is poured on the cloth, and costs a try wherever else it goes. */
export default class Level31310 extends StepGateListLevelBase<typeof scene> {
  protected override canMix(dropped: string): boolean {
    return dropped === 'water';
  }
  protected override isMistake(thing: Node): boolean {
    return thing.name === 'water' || super.isMistake(thing);
  }
}
