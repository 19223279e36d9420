import type scene from './Level-25369.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const gives = (id: number) => ({ id, onto: 'hai' }) as const;

/** Ten ways to a red packet, in any order. */
export default class Level25369 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly boxes = {
    pen: { onto: 'hai', brings: ['pen2'], does: () => this.remark('standing') },
    hai: {
      id: 1,
      swipe: 'down',
      past: 20,
      stays: true,
      needs: ['pen2'],
    },
    chuang: { doubleTap: 'window', brings: ['chuang_kai', 'zidian'] },
    zidian: gives(2),
    jiandao: gives(3),
    shouji: gives(4),
    maobi: { ...gives(5), does: () => this.change('dabo', { shows: ['ink'] }) },
    weijin: {
      ...gives(6),
      lifted: () => this.change('nainai', { hides: ['scarf'] }),
      putBack: () => this.change('nainai', { shows: ['scarf'] }),
    },
    huatong: gives(7),
    men: { id: 8, doubleTap: 'door', brings: ['men_kai', 'bomu', 'saoba'] },
    saoba: gives(9),
    bianpao: gives(10),
    juanzi: { uses: [] },
    cunqian: { uses: [] },
  } as const;

  /** The basin is what makes it loud. */
  protected override async sayStep(id: number) {
    await super.sayStep(id);
    if (id === 1) this.hide('pen2');
  }
}
