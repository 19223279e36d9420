import type scene from './Level-26843.scene.ts';
import { SortingLevelBase } from './SortingLevelBase.ts';

/** The voice is not that of the body which stands there: each thing belongs to a soul, not to its body. */
export default class Level26843 extends SortingLevelBase<typeof scene> {
  protected override readonly shuffledBelow = 15;
  protected override readonly faultCut = 16;

  protected override readonly reactions = {
    1: { left: { shows: ['yanjing'] } },
    2: { right: { shows: ['meitong', 'jiemao'], hides: ['face'] } },
    3: { left: { shows: ['pifa'], hides: ['hair'] } },
    4: { left: { throws: true } },
    8: { right: { shows: ['xianglian', 'erhuan'] } },
    12: { left: { throws: true }, right: { act: 'tiao' } },
    15: { left: { act: 'ting' } },
    16: { left: { throws: true }, right: { act: 'tiao' } },
  } as const;

  protected async startGame() {
    this.playAnimation('kaichang', 'animation2');
    await this.speak('10001');
    this.playLevelSound('clock');
    await this.speak('10002');
    this.show('magic');
    this.playLevelSound('magic');
    await this.playAnimation('kaichang', 'animation6', false);
    this.map1To2('10003', '10009');
  }

  protected async winAnim() {
    await this.cut('map2', 'map3', () => {
      this.enter('leftSpine1', 'map3', [-220, -450]);
      this.enter('rightSpine1', 'map3', [235, -450]);
      this.playAnimation('leftSpine1', 'biaobai');
    });
    await this.speak('10004');
    await this.glide('nanpu2', { x: 15 });
    await this.speak('10005');
    this.playAnimation('rightSpine1', 'xiao');
    await this.speak('10007');
    this.suc();
  }

  protected async loseAnim() {
    await this.cut('map2', 'map4', () => {
      this.enter('leftSpine1', 'map4', [-400, -395]);
      this.playAnimation('leftSpine1', 'biaobai');
    });
    await this.glide('leftSpine1', { x: -180 });
    await this.speak('10004', '10006');
    this.playAnimation('leftSpine1', 'ku');
    await this.speak('10008');
  }
}
