import { tween } from '../../../engine/tween.ts';
import type scene from './Level-28279.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** The dark that is left when eyes are used to it. */
const DUSK = 75;
const onHer = { onto: 'nv_box' } as const;

export default class Level28279 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly talkLocks = false;

  protected override readonly boxes = {
    nv_baobao_box: { doubleTap: 'bag', brings: ['baobao_open', 'xiangshui'] },
    xiangshui: { id: 1, ...onHer },
    gongwenbao_s: {
      id: 2,
      ...onHer,
      lifted: () => this.change('nan', { hides: ['gongwenbao'] }),
      putBack: () => this.change('nan', { shows: ['gongwenbao'] }),
    },
    chongdianbao: {
      id: 3,
      onto: 'choufengji_box',
      brings: ['fan_on'],
      lifted: () => this.change('nv', { hides: ['chongdianbao'] }),
      putBack: () => this.change('nv', { shows: ['chongdianbao'] }),
    },
    hua: { id: 4, ...onHer },
    ad: { id: 5, ...onHer },
    miehuoqi: { id: 6, onto: 'xiaohai', does: () => this.playSound('foam') },
    deng_box: { id: 7, swipe: 'right', past: 8, does: () => void this.#darken() },
    shoupa: {
      id: 8,
      ...onHer,
      lifted: () => this.change('nan', { hides: ['shoupa'] }),
      putBack: () => this.change('nan', { shows: ['shoupa'] }),
      does: () => this.change('nv', { shows: ['pa'] }),
    },
    tuoba: { id: 9, ...onHer },
    nv_top_box: { id: 10, hold: 1, does: () => void this.playAnimation('nv', 'holds') },
    erji: {
      id: 11,
      onto: 'nan',
      lifted: () => this.change('xiaohai', { hides: ['erji'] }),
      putBack: () => this.change('xiaohai', { shows: ['erji'] }),
      does: () => this.#tell(),
    },
  } as const;

  /** The lamp stays off. After a moment their eyes are used to it. */
  #darken() {
    this.playSound('off');
    this.show('hei');
    tween(this.at('hei')).wait(2.5).to(0.8, { opacity: DUSK }).start();
  }

  /** All over the picture. */
  async #stink() {
    await tween(this.at('qi')).to(0.8, { x: 0, y: 0, scaleX: 4, scaleY: 4 }, 'quadOut').start().done();
  }
  #tell() {
    this.#stink();
    this.change('nan', { shows: ['erji'] });
    this.playAnimation('xiaohai', 'points');
  }

  /** The one who complained comes closer, leaves something from his briefcase, and goes. Then it smells in the whole picture. */
  protected override async winAnim() {
    this.hide('qi');
    this.change('nan', { shows: ['gongwenbao'] });
    this.playAnimation('nan', 'shy');
    const boss = this.at('nan');
    boss.zIndex = this.at('hei').zIndex - 1; // in front of her, and in the dark as well
    await tween(boss).to(0.5, { x: 200, y: -540, scaleX: 1.15, scaleY: 1.15 }, 'quadOut').start().done();
    await this.speak('win', 'win2');
    await this.glide('nan', { x: 620 }, 0.6);
    await this.speak('win3');
    this.playSound('smells');
    this.show('qi');
    this.playAnimation('nv', 'reels');
    this.playAnimation('xiaohai', 'reels');
    await this.#stink();
    this.suc();
  }
}
