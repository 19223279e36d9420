import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import type { StepRow } from '../../stagecraft/StepLevel.ts';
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

  /** Water splashes as long as the gun works. */
  protected override async perform(row: StepRow, tool: NodeName<typeof scene>): Promise<void> {
    this.setShown('spray', tool === 'gun');
    await super.perform(row, tool);
    this.hide('spray');
  }
}
