import type { Point } from '../../../engine/geometry.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type scene from './Level-28550.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

const FOX = 6;
const FAIL_TIP = '您已游戏失败，最后一位只能用符';

/** The last one loses for whoever gives him any answer at all, or looks at him through the glass. */
export default class Level28550 extends UnderGlassLevelBase<typeof scene> {
  protected override updateStep(step: number, isTold?: boolean): Promise<void> {
    const hasCome = super.updateStep(step, isTold);
    if (step === FOX) for (const button of ['choose1', 'choose2']) this.setShown(button, true);
    return hasCome;
  }

  protected override judge(button: number): Promise<void> {
    return this.curStep === FOX ? this.#provoke('picked') : super.judge(button);
  }
  protected override missed(at: Point): void {
    if (this.curStep === FOX && isAt(at, this.front('person1'))) this.#provoke('seen');
  }

  async #provoke(how: 'picked' | 'seen'): Promise<void> {
    this.state = 'over';
    this.tellMistake(FAIL_TIP);
    await this.speak(how);
    await this.lose();
  }
}
