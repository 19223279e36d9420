import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type scene from './Level-27826.scene.ts';
import { StepGateListLevelBase } from './StepGateListLevelBase.ts';

const [ALCOHOL, COTTON, CANTEEN, BOARD] = [1, 2, 5, 6];
/** The camera, the speaker and the battery. */
const INSIDE = [7, 8, 9];

export default class Level27826 extends StepGateListLevelBase<typeof scene> {
  /** What is wiped off lies beside what it is wiped off with: whoever sees the one sees the other. */
  protected override get sideBySide() {
    return [...super.sideBySide, ['alcohol', 'cotton']];
  }

  /** As long as nobody has looked inside, nobody speaks of what is missing there. */
  protected override lineForEarly(step: TipId, before: readonly TipId[]): string | undefined {
    const isShut = !this.completed.has(CANTEEN) && !this.completed.has(BOARD);
    return isShut && INSIDE.includes(Number(step)) ? 'shut' : super.lineForEarly(step, before);
  }

  /** Without the card she opens it with her hands. Rubbed dry, it sticks as before, and she sees it long before it is switched on. */
  protected override async sayStep(id: number): Promise<void> {
    if (id === BOARD && !this.completed.has(CANTEEN)) {
      this.show('after_5b');
      return this.speak('torn');
    }
    if (id !== COTTON || this.completed.has(ALCOHOL)) return super.sayStep(id);
    this.show('before_2');
    this.hide('after_2');
    await this.speak('dry');
  }
}
