import { ChapterLevelBase } from './ChapterLevelBase.ts';
import type scene from './Level-26580.scene.ts';

/** Nine things to hide in any order, behind three doors; the fourth door must wait for them. */
export default class Level26580 extends ChapterLevelBase<typeof scene> {
  protected override readonly boxes = {
    yigui: { doubleTap: 'wardrobe', does: () => this.show('yigui_kai', 'qunzi', 'niuzai') },
    bingxiang: { doubleTap: 'fridge', does: () => this.show('bingxiang_kai', 'binggun', 'bingxiang_box') },
    diaogui: { doubleTap: 'cupboard', does: () => this.show('diaogui_kai', 'fenbing') },
    qunzi: {
      id: 1,
      onto: 'bai',
      does: () => this.change('bai', { shows: ['dress', 'hair2'], hides: ['clothes', 'hair', 'tail'] }),
    },
    niuzai: { id: 2, onto: 'qing', does: () => this.change('qing', { shows: ['jeans'], hides: ['clothes', 'tail'] }) },
    binggun: { id: 3, onto: 'bai', does: () => this.change('bai', { shows: ['ice'], hides: ['tongue'] }) },
    fenbing: { id: 4, onto: 'qing', does: () => this.change('qing', { shows: ['fair'], hides: ['skin'] }) },
    naicha: { id: 5, onto: 'qing', does: () => this.change('qing', { shows: ['tea'], hides: ['mouse'] }) },
    before_6: { id: 6, swipe: 'left', after: 10 },
    dan: { id: 7, onto: 'bingxiang_box' },
    jiu: { id: 8, onto: 'tong' },
    beizi: { swipe: 'up', after: 8, does: () => this.show('shouji') },
    shouji: { id: 9, onto: 'qing', does: () => this.change('qing', { shows: ['phone'] }) },
    men: {
      uses: [
        { id: 14, doubleTap: 'door', does: () => this.show('men_kai') },
        { id: 50, doubleTap: 'door', does: () => this.show('men_kai') },
      ],
    },
  } as const;
}
