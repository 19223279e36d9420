import type scene from './Level-28825.scene.ts';
import { StepGateListLevelBase } from './StepGateListLevelBase.ts';

/** On the street nobody needs the shelf any more, nor counts mistakes. */
export default class Level28825 extends StepGateListLevelBase<typeof scene> {
  protected override winAnim(): Promise<void> {
    for (const name of ['tools', 'tries']) this.setShown(name, false);
    return super.winAnim();
  }
}
