import type scene from './Level-26612.scene.ts';
import { SortingLevelBase } from './SortingLevelBase.ts';

/** One gets up early for his face, the other one only wears it. After a month it looks accordingly. */
export default class Level26612 extends SortingLevelBase<typeof scene> {
  protected override readonly shuffledBelow = 13;
  protected override readonly faultCut = 14;

  protected override readonly reactions = {
    1: { left: { hides: ['heiyanquan'] } },
    7: { right: { throws: true } },
    11: { left: { shows: ['xiaolian'], hides: ['face'] } },
    13: { left: { shows: ['lanyi'], hides: ['clothes'] }, right: { throws: true } },
    14: { left: { throws: true }, right: { shows: ['hongyi', 'mojing'], hides: ['clothes'] } },
    15: { left: { shows: ['shuaitou'], hides: ['hair', 'yanjing'] }, right: { throws: true } },
    16: { left: { throws: true }, right: { does: () => this.#month() } },
  } as const;

  protected async startGame() {
    await this.speak('101', '102');
    this.glide('cj_3', { x: 525 }, 0.5);
    await this.glide('cj_4', { x: 660 }, 0.5);
    await this.speak('103');
    this.playAnimation('cj_1', 'daiji3');
    await this.speak('104');
    this.show('magic');
    this.playLevelSound('magic');
    await this.wait(0.4);
    for (const who of ['cj_1', 'cj_2'] as const) {
      this.change(who, { shows: ['toufa', 'yifu'], hides: ['hair', 'clothes'] });
    }
    this.change('cj_1', { hides: ['yanjing'] });
    await this.playAnimation('cj_1', 'daiji5', false);
    this.map1To2('201');
  }

  /** All the chips have gone somewhere. */
  async #month() {
    await this.playFadeInAnim('later');
    this.change('rightSpine1', {
      shows: ['shentipang', 'hongyipang', 'xiepang', 'doudou', 'choulian'],
      hides: ['shenti', 'hongyi', 'face', 'mojing'],
    });
    await this.wait(1);
    await this.playFadeOutAnim('later');
    await this.wait(2); // he is seen as he has become
  }

  protected async winAnim() {
    await this.cut('map2', 'map3', () => {
      this.enter('leftSpine1', 'map3', [-10, -560]);
      this.enter('rightSpine1', 'map3', [240, -560]);
      this.change('leftSpine1', { shows: ['qiu'] });
      this.playAnimation('rightSpine1', 'fahuo');
    });
    await this.speak('10003', '10004', '10005');
    this.suc();
  }

  protected async loseAnim() {
    await this.cut('map2', 'map4', () => {
      this.enter('leftSpine1', 'map4', [-190, -560]);
      this.enter('rightSpine1', 'map4', [185, -480]);
      this.playAnimation('leftSpine1', 'ku');
      this.playAnimation('rightSpine1', 'xiao');
    });
    await this.speak('10001', '10002');
  }
}
