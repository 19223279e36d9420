import type { Node } from '../../../engine/node.ts';
import type { NodeName } from '../../common/scene.ts';
import { type Use, usesOf } from '../../stagecraft/BoxLevel.ts';
import { ChapterLevelBase } from './ChapterLevelBase.ts';
import type scene from './Level-26240.scene.ts';

type Name = NodeName<typeof scene>;

/** At home, in the park and on the stage: three gifts each, and what a grandchild would be good for is there without one. Money for herself only makes her urge more. */
export default class Level26240 extends ChapterLevelBase<typeof scene> {
  protected override readonly boxes = {
    qian1: {
      uses: [
        ...usesOf(this.spots({ 1: 'before_1', 2: 'before_2', 3: 'before_3' })),
        { onto: 'nainai', stays: true, does: () => this.#urge() } as const,
      ],
    },
    bills: this.spots({ 4: 'tuiche', 5: 'before_5', 6: 'nainai' }),
    cash: this.spots({ 7: 'before_7', 8: 'laotou', 9: 'before_9' }),
  };

  protected override using(use: Use<Name>, gift: Node) {
    if (use.id === undefined) this.putBack(gift.name as Name);
  }

  async #urge() {
    await this.mistake('您已游戏失败，不能一直给奶奶钱', [this.nextOf('urge')]);
  }
}
