import { PUSH } from '../../stagecraft/gestures.ts';
import { CareContestLevelBase } from './CareContestLevelBase.ts';
import type scene from './Level-25708.scene.ts';

/** Grown-up things are for the boy, and toys for his grandfather. */
export default class Level25708 extends CareContestLevelBase<typeof scene> {
  protected override readonly darkSeconds = 1.5;
  protected readonly forRight = [5, 6, 7, 8, 9, 11];
  protected readonly people = { left: 'boy2_stand', right: 'yeye' } as const;
  protected override readonly boxes = {
    yeye_cloth: {
      id: 1,
      onto: 'boy_box',
      lifted: () => this.change('yeye', { hides: ['yeyedayi'] }),
      putBack: () => this.change('yeye', { shows: ['yeyedayi'] }),
      does: () => this.#grow('nanhai2dayi1'),
    },
    beilou: { id: 2, onto: 'boy_box', does: () => this.#dig() },
    baozhi: { id: 3, onto: 'boy_box', does: () => this.#grow('baozhi') },
    cha: { id: 4, onto: 'boy_box', does: () => this.#grow('cha') },
    tang: { id: 5, onto: 'yeye_box', does: () => this.#spoil('tang') },
    fengzheng: { id: 6, onto: 'yeye_box', does: () => this.#spoil('fengzheng') },
    tudou: { id: 7, onto: 'yeye_box', does: () => this.#spoil('yeyetudou') },
    rice: { id: 8, onto: 'yeye_box', does: () => this.#spoil('fan') },
    xiong: { id: 9, onto: 'yeye_box', does: () => this.#spoil('xiong') },
    shouji: { id: 10, onto: 'boy_box', beyond: PUSH },
    majiang: { id: 11, onto: 'yeye_box', beyond: PUSH },
  } as const;

  #grow(slot: 'nanhai2dayi1' | 'nanhai2beilou1' | 'baozhi' | 'cha') {
    this.change('boy2_stand', { shows: [slot] });
    this.playAnimation('boy2_stand', 'happy');
  }
  #dig() {
    this.#grow('nanhai2beilou1');
    this.show('tudou');
  }
  #spoil(slot: 'tang' | 'fengzheng' | 'yeyetudou' | 'xiong' | 'fan') {
    this.change('yeye', { shows: [slot] });
    this.playAnimation('yeye', 'happy');
  }
}
