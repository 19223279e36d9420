import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-27409.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** Each thing makes the rope so much longer. */
const PIECE = { width: 130, height: 54 } as const;
/** Where the rope ends at first. */
const ROPE_END = 348;
const ROPE_Z = 200;
const GROUND = -485;

/** Found or made before they can be tied on. */
const FINDS: { readonly [step: number]: NodeName<typeof scene> } = {
  7: 'yunduo_niao',
  8: 'pipixia_box',
  9: 'dashu',
  10: 'caihong',
};

/** Nothing that has been tied to the rope comes back. */
export default class Level27409 extends RegisterEventLevelBase<typeof scene> {
  /** The table doesn't stand over the hole any more. */
  isDeskMoved = false;

  protected override readonly boxes = {
    lajidai: this.#ties(1, 'lajidai'),
    shayu_box: {
      ...this.#ties(2, 'shayu_box'),
      lifted: () => this.hide('qi'),
      putBack: () => this.show('qi'),
    },
    sang: this.#ties(3, 'sang'),
    beizi: {
      ...this.#ties(4, 'beizi'),
      lifted: () => this.change('nv2', { hides: ['beizi'] }),
      putBack: () => this.change('nv2', { shows: ['beizi'] }),
    },
    huaban: {
      ...this.#ties(5, 'huaban'),
      lifted: () => this.change('nan', { hides: ['banzi'] }),
      putBack: () => this.change('nan', { shows: ['banzi'] }),
    },
    toushi: {
      ...this.#ties(6, 'toushi'),
      lifted: () => this.change('nv2', { hides: ['fadai'] }),
      putBack: () => this.change('nv2', { shows: ['fadai'] }),
    },
    yunduo: {
      swipe: 'left',
      past: 8,
      stays: true,
      hides: ['tou'],
      brings: ['yunduo_niao'],
      does: () => this.#uncover(),
    },
    yunduo_niao: this.#ties(7, 'yunduo_niao'),
    desk: { for: 8, swipe: 'right', past: 8, stays: true, does: () => this.#pushTable() },
    chanzi_s: { onto: 'dong_box', when: () => this.isDeskMoved, brings: ['pipixia_box'] },
    pipixia_box: this.#ties(8, 'pipixia_box'),
    xiangzi_e: { hold: 0.8, brings: ['xiangzi_open', 'kuangquanshui'] },
    kuangquanshui: { onto: 'xiaoshu', hides: ['xiaoshu'], brings: ['dashu'] },
    dashu: this.#ties(9, 'dashu'),
    dapao_box: { hold: 1.5, stays: true, makes: ['caihong'], does: () => this.#shoot() },
    caihong: this.#ties(10, 'caihong'),
    xiaoshu: { id: 11, onto: 'nv_sk', does: () => this.#fall() },
  } as const;

  #ties(id: number, name: NodeName<typeof scene>) {
    return { id, onto: 'nv_box', stays: true, does: () => this.#tie(name) } as const;
  }

  #tied() {
    return [...Array(10).keys()].filter(i => this.completed.has(i + 1)).length;
  }
  #ropeEnd() {
    return ROPE_END - this.#tied() * PIECE.height;
  }

  async #tie(name: NodeName<typeof scene>) {
    this.answered();
    const thing = this.at(name);
    this.clearEvent(thing);
    thing.zIndex = ROPE_Z + this.#tied();
    const end = this.#ropeEnd();
    const { width, height } = thing.child('sp') ?? thing; // the shark is larger than its fin
    const scale = Math.min(PIECE.width / width, (PIECE.height + 16) / height);
    await tween(thing)
      .to(0.25, { x: this.at('nv').x, y: end - PIECE.height / 2, scale })
      .start()
      .done();
    await this.glide('nv', { y: this.at('nv').y - PIECE.height }, 0.4);
  }

  /** The table comes before the shovel and what that digs out. */
  protected override wayTo(step: TipId): WayTo | undefined {
    const way = super.wayTo(step);
    return way?.thing === this.at('desk') ? { ...way, done: 0 } : way;
  }

  async #uncover() {
    this.clearEvent(this.at('yunduo'));
    await this.glide('yunduo', { x: -20 }, 0.4);
  }

  async #pushTable() {
    this.isDeskMoved = true;
    this.clearEvent(this.at('desk'));
    await this.glide('desk', { x: 95 }, 0.4);
  }

  async #shoot() {
    this.clearEvent(this.at('dapao_box'));
    this.playSound('cannon');
    this.show('huo');
    await tween(this.at('dapao_box')).by(0.08, { x: -18, y: -8 }).by(0.25, { x: 18, y: 8 }).start().done();
    this.hide('huo');
    await this.playFadeInAnim('caihong', 0.5);
    this.follow('shot');
    this.remark('shot');
  }

  async #fall() {
    const sapling = this.at('duan');
    Object.assign(sapling, { active: true, zIndex: ROPE_Z, x: this.at('nv').x, y: this.#ropeEnd() - 24 });
    this.playAnimation('nv_sk', 'falls');
    await Promise.all([
      this.glide('nv', { y: GROUND }, 0.5),
      this.glide('duan', { x: sapling.x + 85, y: GROUND + 25 }, 0.5),
    ]);
  }

  /** Nobody hints at what has been found. */
  protected override isWished(step: number): boolean {
    const find = FINDS[step];
    return !find || !this.at(find).active;
  }

  /** Some things turn out to be something else. Otherwise she needs the next one. */
  protected override sayStep(id: number) {
    if (this.isTrap(id)) return super.sayStep(id);
    if (this.curScore >= this.totalScore) return Promise.resolve();
    const own = `tied_${id}`;
    const says = this.table.lines?.[own] ? [own] : this.wishNow();
    return this.tell(...(says.length > 0 ? says : ['high']));
  }

  protected override async winAnim() {
    this.playAnimation('nv_sk', 'stands');
    await this.speak('win', 'win2');
    this.suc();
  }
}
