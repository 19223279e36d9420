import { ChapterLevelBase } from './ChapterLevelBase.ts';
import type scene from './Level-26849.scene.ts';

const fetches = (id: number) => ({ id, onto: 'nv_box' }) as const;
/** A cupboard that slides open. */
const opens = (does: () => void) => ({ swipe: 'left', after: 8, does }) as const;

/** One ward after the other. In two of them somebody else needs something first. */
export default class Level26849 extends ChapterLevelBase<typeof scene> {
  protected override readonly boxes = {
    pifeng: {
      ...fetches(1),
      lifted: () => this.updataSlot('b1', 'cape', 0),
      putBack: () => this.updataSlot('b1', 'cape', 1),
    },
    san: fetches(2),
    gui3: opens(() => this.show('gui3_kai', 'zhentou')),
    zhentou: { id: 31, onto: 'b3' },
    bao: fetches(3),
    xie: { ...fetches(4), lifted: () => this.#heels(false), putBack: () => this.#heels(true) },
    zhen: { id: 51, onto: 'b5' },
    weijin: {
      uses: [fetches(5), fetches(50)],
      lifted: () => this.updataSlot('b5', 'scarf', 0),
      putBack: () => this.updataSlot('b5', 'scarf', 1),
    },
    gui6: opens(() => this.show('gui6_kai')),
    toukui: fetches(6),
    wawa: { ...fetches(7), does: () => this.show('tihuan') },
    tihuan: {
      id: 8,
      onto: 'yizi_box',
      lifted: () => this.updataSlot('nv', 'dummy', 0),
      putBack: () => this.updataSlot('nv', 'dummy', 1),
    },
  } as const;

  #heels(on: boolean) {
    this.updataSlot('b4', 'shoes', on ? 1 : 0);
    this.updataSlot('b4', 'bare', on ? 0 : 1);
  }
}
