import type scene from './Level-28870.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

const COMES_SECONDS = 1;

/** A lady is seated, and then an emperor stands beside her. */
export default class Level28870 extends ToolJobLevelBase<typeof scene> {
  protected override async sayStep(id: number): Promise<void> {
    for (const [name, bubble] of this.dict) if (name.startsWith('of_')) bubble.active = false; // said on the way
    await this.wait(COMES_SECONDS);
    this.setShown(`nan${id}`, true);
    await super.sayStep(id);
  }
}
