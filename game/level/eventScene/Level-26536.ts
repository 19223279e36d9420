import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-26536.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const BROTHERS = ['太子', '老二', '老三', '老四', '老五', '老六', '老七', '老八'];
const GAP = 36;
const EXIT = 470;

const learns = (id: number) => ({ id, onto: 's2_l_nan' }) as const;

/** For each lesson the brother at the head of the queue hears how well the ninth prince does, and leaves. */
export default class Level26536 extends RegisterEventLevelBase<typeof scene> {
  isDianNaoOn = false;

  protected override readonly boxes = {
    s2_l_shachognji: learns(1),
    s2_l_bingshu: learns(2),
    s2_l_bi: learns(3),
    s2_l_chuang_close: { doubleTap: 'window', brings: ['s2_l_chuang_open', 's2_l_guochan'] },
    s2_l_guochan: learns(4),
    s2_l_tignzhenqi: learns(5),
    chouti_box: { swipe: 'down', past: 8, brings: ['s2_l_chouti', 's2_l_zhengshu2'] },
    s2_l_zhengshu2: learns(6),
    s2_l_dieqiuyi: learns(7),
    s2_l_quangtao: learns(8),
    s2_l_diannao: {
      uses: [
        { for: [9, 12], hold: 2, stays: true, when: () => !this.isDianNaoOn, does: () => this.#switchOn() },
        { ...learns(9), when: () => this.isDianNaoOn },
        { ...learns(12), when: () => this.isDianNaoOn },
      ],
      lifted: () => {
        this.hide('diannao_guan', 's2_l_diannaopingmu');
        if (this.chapter === 1) this.remark('throne');
      },
      putBack: () => this.show(this.isDianNaoOn ? 's2_l_diannaopingmu' : 'diannao_guan'),
    },
    s2_l_wugui: learns(11),
  } as const;

  /** The throne is free, and so are eight hundred reports. */
  protected override async winAnim(): Promise<void> {
    await this.speak('win', 'win2');
    await this.changeScene(() => this.show('scene3'));
    await this.speak('win3', 'win4');
    this.suc();
  }
  /** The tenth of nine sweeps the hall. */
  protected override async loseAnim(): Promise<void> {
    await this.changeScene(() => this.show('scene1'));
    await super.loseAnim();
  }

  #switchOn() {
    this.isDianNaoOn = true;
    this.hide('diannao_guan');
    this.show('s2_l_diannaopingmu');
  }

  protected override async sayStep(id: number): Promise<void> {
    if (id > BROTHERS.length) return super.sayStep(id);
    this.playAnimation('s2_r_xiaohai', 'animation');
    await this.tell(`${id}`);
    this.playAnimation('s2_l_nan', 'animation'); // what he has learnt goes to the ninth prince
    const head = this.completed.size;
    const { text, seconds } = this.table.lines![`praise${id}`]!;
    this.playAnimation('huangshang', 'at_praise1');
    await this.showTalk('huangshagn_talk', `${BROTHERS[head - 1]}，${text}`, `praise${id}`, seconds + 0.5);
    await this.#sendAway(head);
    await this.tell(...this.wishNow());
  }

  /** He cries and goes, and the others move up. */
  async #sendAway(head: number): Promise<void> {
    const nameOf = (i: number) => `huangzi${i}` as NodeName<typeof scene> & `huangzi${1}`;
    this.playAnimation(nameOf(head), 'leaves');
    await this.wait(0.4);
    const others = Array.from({ length: BROTHERS.length - head }, (_, i) => nameOf(head + i + 1));
    await Promise.all([
      this.glide(nameOf(head), { x: EXIT }, 0.5),
      ...others.map(one => this.glide(one, { x: this.at(one).x - GAP }, 0.5)),
    ]);
    this.hide(nameOf(head));
  }
}
