import type { NodeName } from '../../common/scene.ts';
import { ChapterLevelBase } from './ChapterLevelBase.ts';
import type scene from './Level-26536.scene.ts';

const BROTHERS = ['太子', '老二', '老三', '老四', '老五', '老六', '老七', '老八'];
const GAP = 36;
const EXIT = 470;

const learns = (id: number) => ({ id, onto: 'nan' }) as const;

/** For each lesson the brother at the head of the queue hears how well the ninth prince does, and leaves. */
export default class Level26536 extends ChapterLevelBase<typeof scene> {
  isDianNaoOn = false;

  protected override readonly boxes = {
    penhu: learns(1),
    bingshu: learns(2),
    maobi: learns(3),
    chuang: { doubleTap: 'window', does: () => this.show('chuang_kai', 'guo') },
    guo: learns(4),
    tingzhen: learns(5),
    chouti: { swipe: 'any', after: 8, does: () => this.show('chouti_kai', 'zhengshu') },
    zhengshu: learns(6),
    diqiu: learns(7),
    quantao: learns(8),
    diannao: {
      uses: [
        { hold: 1, stays: true, when: () => !this.isDianNaoOn, does: () => this.#switchOn() },
        { ...learns(9), when: () => this.isDianNaoOn },
      ],
      lifted: () => this.hide('diannao_guan', 'diannao_kai'),
      putBack: () => this.show(this.isDianNaoOn ? 'diannao_kai' : 'diannao_guan'),
    },
    wugui: learns(11),
  } as const;

  #switchOn() {
    this.isDianNaoOn = true;
    this.hide('diannao_guan');
    this.show('diannao_kai');
  }

  protected override async sayStep(id: number): Promise<void> {
    await super.sayStep(id);
    if (id > BROTHERS.length) return;
    const head = this.completed.size;
    const { text, seconds } = this.table.lines![`praise${id}`]!;
    this.playAnimation('huangshang', 'at_praise1');
    await this.showTalk('huang_talk', `${BROTHERS[head - 1]}，${text}`, `praise${id}`, seconds + 0.5);
    await this.#sendAway(head);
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
