import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type scene from './Level-25739.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const HOP_UNITS = 26;

const ROPES = 10;
const COCKROACH = 12;
/** Ten ropes for ten in the family. Who gives one to the cockroach has one too few. */
export default class Level25739 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly talkLocks = false;
  isFree = false;
  protected pacing?: ReturnType<typeof tween>;

  protected override readonly boxes = {
    chouti: { tap: 50, brings: ['guizi_open', 'zhanglang'] },
    window_close: { tap: 50, brings: ['window_open', 'shifu'], does: () => this.#pace() },
    pc: { tap: 50, hides: ['pc_off'], brings: ['pc_on'] },
    door_close: { swipe: 'left', past: 8, brings: ['men_open', 'door_open'] },
    shouji_box: { swipe: 'left', past: 8, does: () => this.change('nvhai', { hides: ['shouji'] }) },
    chuang_box: { swipe: 'down', past: 8, brings: ['chuizi_s'] },
    chuizi_s: { for: 11, onto: 'laoshudong', does: () => this.#freeMouse() },
    xie_box: {
      id: 6,
      onto: 'zhanglang',
      when: () => !this.completed.has(COCKROACH),
      lifted: () => this.change('mama', { shows: ['bare'], hides: ['shoes'] }),
      putBack: () => this.change('mama', { shows: ['shoes'], hides: ['bare'] }),
      does: () => this.#chase(),
    },
    shenzi: {
      uses: [
        this.#gives(1, 'mama', () => this.#skip('mama')),
        this.#gives(2, 'yu', () => this.#hop('yu', 'yu_rope')),
        this.#gives(3, 'gou', () => this.#hop('gou', 'gou_rope')),
        this.#gives(4, 'taiye', () => this.#hop('taiye', 'taiye_rope')),
        this.#gives(5, 'zhizhu', () => this.#hop('zhizhu', 'zhizhu_rope')),
        this.#gives(7, 'diannao', () => this.#hop('diannao', 'pc_rope'), { needs: ['pc_on'] }),
        this.#gives(8, 'nvhai', () => this.#skip('nvhai'), { behind: ['shouji_box'] }),
        this.#gives(9, 'baba', () => this.#skip('baba'), { behind: ['door_close'] }),
        this.#gives(10, 'shifu', () => this.#stopAndSkip()),
        this.#gives(11, 'laoshu', () => this.#hop('laoshu', 'laoshu_rope'), { when: () => this.isFree }),
        this.#gives(COCKROACH, 'zhanglang', () => this.#hop('zhanglang', 'zhanglang_rope')),
      ],
    },
  } as const;

  #gives(
    id: number,
    onto: NodeName<typeof scene>,
    skips: () => unknown,
    only: Pick<Use<NodeName<typeof scene>>, 'needs' | 'behind' | 'when'> = {},
  ) {
    return { id, onto, ...only, does: () => void skips() } as const;
  }

  /** With the last rope it is over, whoever has it. */
  protected override async takeStep(id: number) {
    const told = super.takeStep(id);
    const given = [...this.completed].filter(step => step !== 6).length;
    const isLast = this.completed.has(COCKROACH) && given === ROPES;
    await told;
    if (isLast && this.state !== 'over') this.finish();
  }

  #skip(who: 'mama' | 'nvhai' | 'baba' | 'shifu') {
    this.playAnimation(who, 'skips');
    this.show(`${who}_rope`);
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

  /** There isn't much room outside the window. */
  #pace() {
    this.pacing = tween(this.at('shifu')).to(2, { x: 195 }).to(2, { x: 165 }).forever().start();
  }

  #stopAndSkip() {
    this.pacing?.stop();
    this.at('shifu').x = 180;
    this.#skip('shifu');
  }

  #freeMouse() {
    this.follow('free');
    this.isFree = true;
    this.at('laoshudong').scale = 1.5;
  }

  async #chase() {
    this.show('tuoxie');
    await this.glide('tuoxie', { y: -515 }, 0.2);
    this.playSound('slap');
    await this.wait(0.3);
    this.hide('tuoxie');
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
