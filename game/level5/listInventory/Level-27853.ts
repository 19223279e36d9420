import type scene from './Level-27853.scene.ts';
import { StepGateListLevelBase } from './StepGateListLevelBase.ts';

const [SHOWER, SHAVER, PENCIL] = [3, 7, 14];

/** With his face done he would ask for his hair next. As long as nobody has washed that, he speaks of the mud in it. */
export default class Level27853 extends StepGateListLevelBase<typeof scene> {
  protected override async sayStep(id: number): Promise<void> {
    const mumbled = `wild_${id}`; // nobody understands him through his beard
    if (!this.completed.has(SHAVER) && this.table.lines?.[mumbled]) await this.tell(mumbled);
    else if (id === PENCIL && !this.completed.has(SHOWER)) await this.speak('muddy');
    else await super.sayStep(id);
  }
}
