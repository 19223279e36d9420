import type scene from './Level-28066.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const UP = 50;
/** What is seen on her from then on. */
const LOOKS = ['', 'grass', 'bamboo', 'leaves', 'sign', 'pot', 'green', 'ants'] as const;

/** Nine things make a tree of her. Whatever moves, lights up or sneezes gives her away. */
export default class Level28066 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly boxes = {
    door_left_close: { doubleTap: 'left', does: () => this.show('door_left_open', 'futou_s') },
    door_right_close: { doubleTap: 'right', does: () => this.show('door_right_open', 'miehuoqi') },
    baobao_close: { doubleTap: 'bag', does: () => this.show('baobao_open', 'yimajing') },
    futou_s: { onto: 'zhuzi_box', does: () => this.#turnInto('zhuzi_box', 'zhuzi') },
    chuizi_s: { onto: 'shoudiantong', does: () => this.#turnInto('shoudiantong', 'dianchi') },
    xiguan: { id: 1, onto: 'nv_box' },
    zhuzi: { id: 2, onto: 'nv_box' },
    lajidai: { id: 3, onto: 'nv_box' },
    yangqiping: { id: 4, onto: 'nv_box' },
    pengzai: { id: 5, onto: 'nv_box' },
    yimajing: { id: 6, onto: 'nv_box' },
    qishui: { id: 7, onto: 'nv_box' },
    dianchi: { id: 8, onto: 'nv_box' },
    miehuoqi: {
      uses: [
        { id: 10, onto: 'nv_box' },
        { id: 9, onto: 'nan_box', does: () => void this.dealShowPlayAnim('yanwu', 4) },
      ],
    },
    qiqiu: { id: 11, onto: 'nv_box', does: () => this.#rise() },
    dianxian1: { id: 12, swipe: 'down', after: 8, stays: true },
  } as const;

  #turnInto(old: 'zhuzi_box' | 'shoudiantong', made: 'zhuzi' | 'dianchi') {
    this.playSound('chop');
    this.hide(old);
    this.show(made);
  }

  #rise() {
    return this.glide('nv', { y: this.at('nv').y + UP }, 0.5);
  }

  protected override fix(id: number) {
    const look = LOOKS[id];
    if (look) this.updataSlot('nv', look, 1);
    return super.fix(id);
  }

  /** What is left of his patience. */
  protected override updateProgress(): void {
    this.fillBar(1 - this.curScore / this.totalScore, '');
  }

  protected override async winAnim() {
    await this.speak('win');
    this.playAnimation('nan', 'leaves');
    await this.glide('nan', { x: -500 }, 0.6);
    await this.speak('win2');
    this.suc();
  }
}
