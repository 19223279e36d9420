import { ErrandLevelBase } from './ErrandLevelBase.ts';
import type scene from './Level-27203.scene.ts';

/** Fourteen steps to beauty. One bottle has to do for two of them. */
export default class Level27203 extends ErrandLevelBase<typeof scene> {
  protected override readonly boxes = {
    item0: { id: 1, onto: 'lian' },
    item14: {
      uses: [
        { id: 20, onto: 'item15', does: () => this.#soak() },
        { id: 21, onto: 'lian', stays: true, does: () => this.putBack('item14') },
      ],
    },
    item1: { id: 2, onto: 'yanjing', does: () => this.change('nv', { hides: ['yandai'] }) },
    item2: { id: 3, onto: 'lian' },
    item3: { id: 4, onto: 'lian' },
    item4: { id: 5, onto: 'lian', does: () => this.change('nv', { hides: ['doudou'] }) },
    item5: { id: 6, onto: 'yanjing' },
    item6: { id: 7, onto: 'meimao', does: () => this.change('nv', { shows: ['meimao'] }) },
    item7: { id: 8, onto: 'yanjing', does: () => this.change('nv', { shows: ['jiemao'] }) },
    item8: { id: 9, onto: 'zuiba', does: () => this.change('nv', { shows: ['kouhong'] }) },
    item9: { id: 10, onto: 'yanjing', does: () => this.change('nv', { shows: ['saihong'] }) },
    item10: { id: 11, onto: 'lian', does: () => this.change('nv', { shows: ['saihong'] }) },
    item11: { id: 12, onto: 'zuiba', does: () => this.change('nv', { hides: ['jiucai'] }) },
    item12: { id: 13, onto: 'shou' },
    item13: { id: 14, onto: 'shou', does: () => this.change('nv', { shows: ['pingguo'] }) },
  } as const;

  protected override async opening() {
    await this.speak('10001', '10002');
  }

  /** What was the patch is the serum now, and half of the bottle is left. */
  #soak() {
    this.putBack('item14');
    this.moveHome(this.at('item1'), this.at('item15').position);
    this.moveHome(this.at('item2'), this.at('item14').position);
    this.hide('item14', 'item15');
  }
}
