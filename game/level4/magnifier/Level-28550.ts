import type { Point } from '../../../engine/geometry.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type scene from './Level-28550.scene.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

const FOX = 6;
const FAIL_TIP = '您已游戏失败，最后一位只能用符';

/** The last one loses for whoever gives him any answer at all, or looks at him through the glass. Each has an end of its own. */
export default class Level28550 extends UnderGlassLevelBase<typeof scene> {
  protected provoked: 'picked' | 'seen' | undefined;

  protected override judge(button: number): Promise<void> {
    return this.curStep === FOX ? this.#provoke('picked') : super.judge(button);
  }
  protected override missed(at: Point): void {
    if (this.curStep === FOX && isAt(at, this.front('person1'))) void this.#provoke('seen');
    else super.missed(at);
  }

  async #provoke(how: 'picked' | 'seen'): Promise<void> {
    this.state = 'over';
    this.provoked = how;
    this.tellMistake(FAIL_TIP);
    await this.speak(how);
    await this.lose();
  }

  protected override async closing(won: boolean): Promise<void> {
    if (!this.provoked) return super.closing(won);
    const end = `fail_${this.provoked}` as const;
    await this.changeScene(() => {
      for (const name of ['glassBox', 'things', 'touches', 'roleLayer', 'roleMaskLayer'])
        this.named(name).active = false;
      this.follow(end);
    });
    await this.speak(end);
  }
}
