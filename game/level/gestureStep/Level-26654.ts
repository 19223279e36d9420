import type scene from './Level-26654.scene.ts';
import { SortingLevelBase } from './SortingLevelBase.ts';

/** Coarse things belong to the one who lives in the village now, fine things to the one in the palace. */
export default class Level26654 extends SortingLevelBase<typeof scene> {
  protected override readonly shuffledBelow = 15;
  protected override readonly faultCut = 16;

  protected override readonly boxes = {
    LSlide19: { id: 19, does: () => this.#makePeace(), says: 'together', afterwards: () => this.#vanish() },
  } as const;
  protected override readonly reactions = {
    1: {
      left: { shows: ['toufa2'], hides: ['hair'] },
      right: { tries: { shows: ['toufa3'], hides: ['hair', 'toufa2'] } },
    },
    2: {
      left: { tries: { shows: ['toufa3'], hides: ['hair', 'toufa2', 'toujin'] } },
      right: { shows: ['toufa2'], hides: ['hair'] },
    },
    3: { left: { shows: ['toujin'] } },
    4: { left: { tries: { shows: ['fashi'], hides: ['toujin'] } }, right: { shows: ['fashi'] } },
    5: { left: { shows: ['xiaolian'], hides: ['face'] } },
    7: {
      left: { act: 'nanguo', shows: ['yifu1'], hides: ['clothes'] },
      right: { throws: true },
    },
    8: {
      left: { tries: { shows: ['yifu2'], hides: ['clothes', 'yifu1'] } },
      right: { shows: ['yifu2'], hides: ['clothes'] },
    },
    9: { right: { throws: true } },
    11: { left: { act: 'nanguo' } },
    14: { right: { act: 'shengqi', throws: true } },
  } as const;

  protected async startGame() {
    this.playAnimation('kc_jiaofu', 'animation2');
    await this.speak('10001');
    this.show('xiayu');
    this.playLevelSound('rain');
    await this.speak('10002');
    this.playAnimation('kc_jiaofu', 'animation');
    await this.glide('kc_jiaofu', { x: 650 });
    this.show('kc_nv2');
    await this.speak('10003');
    this.playAnimation('kc_nv2', 'daiji4');
    await this.speak('10004');
    this.show('magic');
    this.playLevelSound('magic');
    await this.wait(0.6);
    this.map1To2('10005');
  }

  protected override async finale() {
    await this.speak('sorry');
    this.show('LSlide19');
    this.sign(this.at('LSlide19'));
    super.finale();
  }

  async #makePeace() {
    this.glide('leftSpine1', { x: -130 });
    await this.glide('rightSpine1', { x: 60 });
    for (const who of ['leftSpine1', 'rightSpine1'] as const) this.playAnimation(who, 'zaiyiqi2');
  }

  async #vanish() {
    this.show('smoke');
    this.playLevelSound('magic');
    await this.wait(0.8);
  }

  protected async winAnim() {
    await this.cut('map2', 'map3', () => {
      this.enter('leftSpine1', 'map3', [-230, -500]);
      this.enter('rightSpine1', 'map3', [5, -500]);
      for (const who of ['leftSpine1', 'rightSpine1'] as const) this.playAnimation(who, 'daiji');
      this.at('talkRight').x = 60;
    });
    await this.speak('10008', '10009', '10010');
    this.suc();
  }

  protected async loseAnim() {
    await this.cut('map2', 'map4', () => {
      this.enter('leftSpine1', 'map4', [-185, -395]);
      this.enter('rightSpine1', 'map4', [185, -395]);
      for (const who of ['leftSpine1', 'rightSpine1'] as const) this.playAnimation(who, 'ku');
    });
    await this.speak('10006', '10007');
  }
}
