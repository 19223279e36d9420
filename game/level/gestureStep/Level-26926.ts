import type scene from './Level-26926.scene.ts';
import { SortingLevelBase } from './SortingLevelBase.ts';

/** Things for a cat and things for a chicken. Then the girl is carried over to her cat. */
export default class Level26926 extends SortingLevelBase<typeof scene> {
  protected override readonly boxes = {
    move17: { onto: 'leftSpine2', id: 17, does: () => this.#meet() },
  } as const;
  protected override readonly reactions = {
    4: { left: { throws: true } },
    8: { left: { throws: true } },
    16: { left: { throws: true } },
  } as const;

  protected async startGame() {
    await this.speak('10001');
    this.playAnimation('kaichang_nv', 'daiji4');
    await this.speak('10002');
    this.show('magic');
    this.playLevelSound('magic');
    await this.wait(0.4);
    const [cat, hen] = [this.at('champion'), this.at('hen')];
    [cat.position, hen.position] = [hen.position, cat.position];
    await this.playAnimation('kaichang_nv', 'daiji5', false);
    this.map1To2('10003');
  }

  protected override async finale() {
    this.playLevelSound('meow');
    await this.speak('look');
    this.at('rightSpine1').moveTo(this.at('move17'));
    this.show('move17');
    this.sign(this.at('move17'));
    super.finale();
  }

  async #meet() {
    await this.cut('map2', 'map4', () => {
      this.enter('rightSpine1', 'map4', [150, -395]);
      this.enter('leftSpine2', 'map4', [-20, -420]);
      this.enter('rightSpine2', 'map4', [-190, -420]);
      this.playAnimation('rightSpine1', 'bao');
    });
    await this.speak('found');
  }

  protected async winAnim() {
    await this.cut('map4', 'map3', () => {
      this.enter('leftSpine1', 'map3', [-220, -480]);
      this.playAnimation('leftSpine1', 'jing');
      this.playLevelSound('cock');
    });
    await this.speak('10006', '10007');
    this.suc();
  }

  protected async loseAnim() {
    this.playAnimation('leftSpine1', 'xiao');
    await this.speak('10004');
    this.playAnimation('rightSpine1', 'ku');
    await this.speak('10005');
  }
}
