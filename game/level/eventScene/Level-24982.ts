import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { anyWay } from '../../stagecraft/uses.ts';
import type scene from './Level-24982.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** The apples are exchanged while the mosquito is hit, and whoever sits on it. */
export default class Level24982 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly boxes = {
    fachai: { id: 1, onto: 'apple1' },
    before_2: anyWay('up', { id: 2, past: 10 }),
    fengmi: { id: 3, onto: 'nv2_1' },
    chuang: anyWay('up', { id: 4, past: 10, does: () => this.#letIn() }),
    shanzi: { uses: (['zhSk', 'nv2_1'] as const).map(onto => ({ id: 5, onto, does: () => this.hitAnim() })) },
    apple1: { id: 7, onto: 'zhSk', when: () => this.at('apple1').x < -190 },
    apple3: {
      uses: [
        { id: 6, tap: 30, hides: ['hei2'] },
        { id: 6, onto: 'zhSk', hides: ['hei2'] },
      ],
    },
  } as const;

  async #letIn() {
    this.show('chuang_open', 'wenzi');
    await this.glide('wenzi', { x: 235, y: 0 }, 0.8);
    this.hide('wenzi');
  }

  /** Two strokes; meanwhile the maid lays each apple where it belongs. */
  protected async hitAnim(): Promise<void> {
    await this.glide('zhSk', { x: 40 }, 0.25);
    for (let stroke = 0; stroke < 2; stroke++) {
      await this.playAnimation('zhSk', 'animation10', false);
      this.playRemoteSound(AUDIO_URL.HIT);
      this.playAnimation('nv2_1', 'animation3');
    }
    this.hide('apple1', 'apple2');
    this.show('apple3', 'hei2');
    await this.glide('zhSk', { x: -235 }, 0.25);
  }
}
