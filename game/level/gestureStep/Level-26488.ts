import { ErrandLevelBase } from './ErrandLevelBase.ts';
import type scene from './Level-26488.scene.ts';

const THINGS = [
  'item0',
  'item1',
  'item2',
  'item3',
  'item4',
  'item5',
  'item6',
  'item7',
  'item8',
  'item9',
  'item10',
  'item11',
  'item12',
] as const;

/** Thirteen things against the cold. The clock, where there is one, starts with the first that is touched. */
export default class Level26488 extends ErrandLevelBase<typeof scene> {
  protected override readonly boxes = {
    item0: { id: 1, onto: 'guandao' },
    item1: { id: 2, onto: 'luzi' },
    item2: { id: 3, onto: 'luzi' },
    item3: { id: 4, onto: 'qiangjiao' },
    item4: { id: 5, onto: 'nv', does: () => this.change('nv', { shows: ['wazi'] }) },
    item5: { id: 7, onto: 'chuang' },
    item6: { id: 6, onto: 'chuang' },
    item7: { id: 8, onto: 'longClick12' },
    item8: { id: 29, onto: 'luzi', does: () => this.show('move9') },
    move9: { id: 9, onto: 'zhuo' },
    item9: { id: 10, onto: 'wawa', does: () => this.change('wawa', { shows: ['beizi'] }) },
    item10: { id: 11, onto: 'nv', does: () => this.change('nv', { hides: ['clothes'], shows: ['yi'] }) },
    longClick12: { hold: 1, stays: true, when: () => !this.at('dong').active, does: () => this.#lift() },
    item11: { id: 12, onto: 'dong' },
    item12: { id: 33, onto: 'nai', does: () => this.#mix() },
    move13: { id: 13, onto: 'wawa' },
  } as const;

  protected override initNode() {
    super.initNode();
    this.shuffle(...THINGS);
  }

  #lift() {
    this.show('dong');
    this.glide('longClick12', { y: 290 });
  }

  #mix() {
    this.hide('nai');
    this.show('move13');
  }
}
