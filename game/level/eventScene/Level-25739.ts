import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-25739.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const HOP_UNITS = 26;

/** One rope is enough for everybody: it comes back each time. */
export default class Level25739 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly talkLocks = false;
  isOn = false;
  isFree = false;

  protected override readonly boxes = {
    chouti: { tap: 50, brings: ['zhanglang'] },
    window_close: { tap: 50, brings: ['window_open', 'shifu'] },
    pc: { tap: 50, does: () => this.#switchOn() },
    door_close: { swipe: 'left', after: 8 },
    shouji_box: { swipe: 'left', after: 8, does: () => this.updataSlot('nvhai', 'shouji', 0) },
    chuang_box: { swipe: 'down', after: 8, brings: ['chuizi_s'] },
    chuizi_s: { onto: 'laoshudong', does: () => this.#freeMouse() },
    xie_box: {
      id: 6,
      onto: 'zhanglang',
      lifted: () => this.change('mama', { shows: ['bare'], hides: ['shoes'] }),
      putBack: () => this.change('mama', { shows: ['shoes'], hides: ['bare'] }),
      does: () => this.#chase(),
    },
    shenzi: {
      uses: [
        this.#gives(1, 'mama', () => this.playAnimation('mama', 'skips')),
        this.#gives(2, 'yu', () => this.#hop('yu', 'yu_rope')),
        this.#gives(3, 'gou', () => this.#hop('gou', 'gou_rope')),
        this.#gives(4, 'taiye', () => this.#hop('taiye', 'taiye_rope')),
        this.#gives(5, 'zhizhu', () => this.#hop('zhizhu', 'zhizhu_rope')),
        this.#gives(
          7,
          'diannao',
          () => this.#hop('diannao', 'pc_rope'),
          () => this.isOn,
        ),
        this.#gives(
          8,
          'nvhai',
          () => this.playAnimation('nvhai', 'skips'),
          () => !this.at('shouji_box').active,
        ),
        this.#gives(
          9,
          'baba',
          () => this.playAnimation('baba', 'skips'),
          () => !this.at('door_close').active,
        ),
        this.#gives(10, 'shifu', () => this.playAnimation('shifu', 'skips')),
        this.#gives(
          11,
          'laoshu',
          () => this.#hop('laoshu', 'laoshu_rope'),
          () => this.isFree,
        ),
        { id: 12, onto: 'zhanglang', stays: true, does: () => this.putBack('shenzi') },
      ],
    },
  } as const;

  #gives(id: number, onto: NodeName<typeof scene>, skips: () => unknown, when = () => true) {
    const does = () => {
      skips();
      this.putBack('shenzi');
    };
    return { id, onto, stays: true, when, does } as const;
  }

  #hop(who: NodeName<typeof scene>, rope: NodeName<typeof scene>) {
    this.show(rope);
    const { y } = this.at(who);
    tween(this.at(who))
      .to(0.25, { y: y + HOP_UNITS }, 'quadOut')
      .to(0.25, { y }, 'quadIn')
      .forever()
      .start();
  }

  #switchOn() {
    this.isOn = true;
    this.hide('pc_off');
    this.show('pc_on');
  }

  #freeMouse() {
    this.playSound('hammer');
    this.isFree = true;
    this.at('laoshudong').scale = 1.5;
  }

  async #chase() {
    this.playSound('slap');
    await this.glide('zhanglang', { x: 450 }, 0.4);
    this.hide('zhanglang');
    this.change('mama', { shows: ['shoes'], hides: ['bare'] });
  }

  protected override async winAnim() {
    await this.speak('win');
    this.playAnimation('erzi', 'shocked');
    await this.speak('win2');
    this.suc();
  }
}
