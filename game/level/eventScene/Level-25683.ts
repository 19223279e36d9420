import type scene from './Level-25683.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

export default class Level25683 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly talkLocks = false;

  protected override readonly boxes = {
    zuo_lian_box: { id: 1, tap: 50, does: () => this.change('zuo_sk', { shows: ['face2'], hides: ['face'] }) },
    zuo_toufa_box: {
      id: 2,
      swipe: 'down',
      past: 8,
      does: () => this.change('zuo_sk', { shows: ['hair2'], hides: ['hair'] }),
    },
    zuo_shou_box: {
      id: 3,
      swipe: 'up',
      past: 8,
      does: () => void this.#putInHair(),
    },
    zuo_duzi_box: { id: 4, swipe: 'right', past: 8, does: () => this.change('zuo_sk', { hides: ['buns'] }) },
    xiangjiaopi: { id: 5, tap: 50 },
    zhong_yifu_box: {
      id: 6,
      swipe: 'down',
      past: 8,
      does: () => this.change('zhong_sk', { shows: ['robe'], hides: ['rolled'] }),
    },
    zhong_shou_box: {
      uses: [
        {
          id: 7,
          swipe: 'down',
          past: 8,
          when: () => this.completed.has(6),
          does: () => void this.playAnimation('zhong_sk', 'lowered'),
        },
        { swipe: 'down', stays: true, when: () => !this.completed.has(6), does: () => void this.speak('clothes') },
      ],
    },
    you_toufa_box: { id: 8, swipe: 'up', past: 8, does: () => this.change('you_sk', { hides: ['fringe'] }) },
    you_xiaba_box: { id: 9, swipe: 'left', past: 8, does: () => this.change('you_sk', { hides: ['beard'] }) },
    you_yaodai_box: { id: 10, tap: 50, does: () => this.change('you_sk', { shows: ['belt'], hides: ['short'] }) },
    you_kujiao_box: {
      id: 11,
      swipe: 'down',
      past: 8,
      does: () => this.change('you_sk', { shows: ['trousers'], hides: ['rolled'] }),
    },
    xiezi: { id: 12, onto: 'you_jiao_box', does: () => this.change('you_sk', { shows: ['boots'], hides: ['shoes'] }) },
    camera: { tap: 50, stays: true, does: () => void this.speak('early') },
  } as const;

  /** Her hand goes up with the flower, and down again. */
  async #putInHair() {
    this.change('zuo_sk', { shows: ['flower2'], hides: ['flower'] });
    this.playAnimation('zuo_sk', 'reaches');
    await this.wait(1.2);
    this.playAnimation('zuo_sk', 'animation');
  }

  /** The one who looks like herself comes too late. */
  protected override async winAnim() {
    await this.takePhoto();
    await this.speak('win');
    await this.glide('star', { x: -122 }, 0.5);
    await this.speak('win2', 'win3');
    this.suc();
  }
}
