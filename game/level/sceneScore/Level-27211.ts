import type scene from './Level-27211.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

/** What helps the fourth, the sixth and the seventh patient is not on the cards. */
export default class Level27211 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = {
    move4: { onto: 'kuyao', when: () => this.curStep === 4, does: () => this.reveal('tangshui', 'kuyao') },
    move6: { onto: 'role6', when: () => this.curStep === 6, does: () => this.#pay() },
    USlide7: { id: 7, swipe: 'up' },
  } as const;

  #pay(): void {
    this.updataSlot('role6', 'qiandai', 1);
    this.reveal('yaoqian', 'tongluo');
  }
}
