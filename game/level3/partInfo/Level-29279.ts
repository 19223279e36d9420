import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/BoxLevel.ts';
import type scene from './Level-29279.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

const MOTHER = 2;
const ROLLS = 11;

/** Each gets one; or mother gets them all, if nobody else has begun. */
export default class Level29279 extends TrayLevelBase<typeof scene> {
  protected readonly partInfo = 11;
  #mothers = 0;

  protected override readonly goals = {
    4: { when: () => this.at('screen2').active },
    5: { when: () => this.at('mouseSk').active },
    7: { when: () => this.at('window2').active },
  };

  protected override readonly boxes = {
    windowBox: { tap: 60, does: () => this.swap('window1', 'window2') },
    tvNode: {
      uses: [
        { hold: 1, does: () => this.swap('screen1', 'screen2') },
        { tap: 60, does: () => this.swap('screen1', 'screen2') },
      ],
    },
    holeBox: { tap: 60, does: () => this.show('mouseSk') },
  } as const;

  protected override allows(use: Use<NodeName<typeof scene>>) {
    if (this.#mothers > 1) return use.id === MOTHER || use.id === undefined;
    return use.id === MOTHER ? this.#mothers === 0 || this.completed.size === 1 : super.allows(use);
  }

  protected override do(id: number) {
    if (id !== MOTHER) return super.do(id);
    this.#mothers++;
    if (this.#mothers === 1) {
      super.do(id);
      this.show('area_2');
    } else if (this.#mothers < ROLLS) {
      this.state = 'waitTouch';
      this.tell(this.#mothers % 2 === 0 ? 'again' : 'only');
    } else this.#feast();
  }

  async #feast() {
    this.state = 'over';
    await this.speak('all', 'all2');
    this.suc();
  }
}
