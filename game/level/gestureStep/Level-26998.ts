import type scene from './Level-26998.scene.ts';
import { SortingLevelBase } from './SortingLevelBase.ts';

const [LEFT, MIDDLE] = [-160, 0];

/** Things are given to them for the soul, not for the looks. */
export default class Level26998 extends SortingLevelBase<typeof scene> {
  protected override readonly reactions = {
    1: { left: { shows: ['doudouxian'] } },
    2: { right: { hides: ['doudou'] } },
    4: { left: { throws: true } },
    6: { left: { throws: true } },
    7: { right: { throws: true } },
    11: { left: { shows: ['tuoxie'], hides: ['shoes'] }, right: { throws: true } },
    12: { right: { shows: ['gaogen'], hides: ['shoes'] } },
    15: { left: { shows: ['doulifu', 'jitui'], hides: ['clothes'] } },
    16: { right: { shows: ['lifu'], hides: ['clothes'] } },
  } as const;

  protected async startGame() {
    await this.speak('10001');
    this.playAnimation('kaichang', 'animation2');
    this.glide('xinghun', { x: 200 }, 0.8);
    await this.glide('fanhun', { x: -200 }, 0.8);
    await this.speak('10002');
    await this.cut('map1', 'map2');
    this.playLevelSound('magic');
    this.glide('linghun1', { y: -330 }, 0.6);
    await this.glide('linghun2', { y: -330 }, 0.6);
    this.hide('linghun1', 'linghun2');
    await this.speak('10003', '10009');
    this.begin();
  }

  protected async winAnim() {
    await this.cut('map2', 'map3', () => {
      this.enter('leftSpine1', 'map3', [LEFT, -480]);
      this.enter('rightSpine1', 'map3', [640, -480]);
      this.at('smoke').zIndex = 1; // before the two
      this.change('leftSpine1', { shows: ['nahuatong'] });
    });
    this.playAnimation('leftSpine1', 'chang');
    this.glide('rightSpine1', { x: -LEFT }, 0.5);
    await this.speak('10006', '10007');
    await this.glide('rightSpine1', { x: MIDDLE + 40 });
    this.change('leftSpine1', { hides: ['nahuatong'] });
    this.change('rightSpine1', { shows: ['nahuatong'] });
    this.playAnimation('rightSpine1', 'chang');
    this.playLevelSound('applause');
    await this.speak('10008');
    this.show('smoke');
    await this.wait(0.8);
    this.hide('smoke', 'leftSpine1', 'rightSpine1');
    this.show('guan');
    await this.speak('10010', '10011');
    this.suc();
  }

  protected async loseAnim() {
    this.playAnimation('leftSpine1', 'ku');
    await this.speak('10004');
    this.playAnimation('rightSpine1', 'ku');
    await this.speak('10005');
  }
}
