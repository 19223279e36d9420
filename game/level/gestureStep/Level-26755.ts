import type scene from './Level-26755.scene.ts';
import { SortingLevelBase } from './SortingLevelBase.ts';

/** A woman where she doesn't belong needs what is used there. Home is one push away. */
export default class Level26755 extends SortingLevelBase<typeof scene> {
  protected override readonly shuffledBelow = 15;
  protected override readonly faultCut = 16;

  protected override readonly boxes = {
    RSlide19: { id: 19, does: () => this.#goHome(), says: 'home', afterwards: () => this.#swapBack() },
  } as const;
  protected override readonly reactions = {
    12: { right: { shows: ['zhuang'] } },
    13: {
      left: { shows: ['toushi2', 'yifu2'], hides: ['clothes'] },
      right: { tries: { shows: ['toushi2', 'gongzhuang'], hides: ['clothes', 'yifu2pang'] } },
    },
    14: {
      left: { tries: { shows: ['lifu'], hides: ['clothes', 'toushi2', 'yifu2'] } },
      right: { shows: ['yifu2pang'], hides: ['clothes'] },
    },
  } as const;

  protected async startGame() {
    await this.speak('10001', '10002');
    this.playAnimation('kaichang', 'daiji4');
    await this.speak('10003', '10004');
    this.show('magic');
    this.playLevelSound('magic');
    await this.wait(0.6);
    this.map1To2('rule');
  }

  protected override async finale() {
    await this.speak('push');
    this.show('RSlide19');
    this.sign(this.at('RSlide19'));
    super.finale();
  }

  async #goHome() {
    this.glide('leftSpine1', { x: -100 });
    await this.glide('rightSpine1', { x: 190 });
  }
  async #swapBack() {
    this.show('smoke');
    this.playLevelSound('magic');
    await this.wait(0.8);
  }

  protected async winAnim() {
    await this.cut('map2', 'map3');
    await this.speak('10007', '10010', '10008', '10011');
    this.suc();
  }

  protected async loseAnim() {
    await this.cut('map2', 'map4', () => {
      this.enter('leftSpine1', 'map4', [-185, -395]);
      this.enter('rightSpine1', 'map4', [185, -395]);
      this.playAnimation('leftSpine1', 'ku');
      this.playAnimation('rightSpine1', 'ku');
    });
    await this.speak('10005', '10006');
  }
}
