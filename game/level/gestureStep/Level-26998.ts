import type scene from './Level-26998.scene.ts';
import { SortingLevelBase } from './SortingLevelBase.ts';

/** The sheep wants what wolves want, and the wolf what sheep want. */
export default class Level26998 extends SortingLevelBase<typeof scene> {
  protected override readonly reactions = {
    2: { left: { throws: true } },
    3: { left: { shows: ['mojing'] } },
    4: { left: { throws: true }, right: { shows: ['huahuan'] } },
    8: { left: { throws: true } },
    15: { left: { shows: ['pijiake'] }, right: { throws: true } },
    16: { right: { shows: ['weijin'] } },
  } as const;

  protected async startGame() {
    await this.speak('10001');
    this.playAnimation('kaichang', 'animation2');
    this.glide('langhun', { x: 200 }, 0.8);
    await this.glide('yanghun', { x: -200 }, 0.8);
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
      this.enter('leftSpine1', 'map3', [-170, -440]);
      this.enter('rightSpine1', 'map3', [185, -440]);
      this.updataSlot('leftSpine1', 'nahuatong', 1);
    });
    await this.speak('10006');
    this.playAnimation('leftSpine1', 'chang');
    this.playLevelSound('howl');
    await this.speak('10007');
    this.updataSlot('leftSpine1', 'nahuatong', 0);
    this.updataSlot('rightSpine1', 'nahuatong', 1);
    this.playAnimation('rightSpine1', 'chang');
    this.playLevelSound('baa');
    await this.speak('10008');
    this.show('smoke');
    await this.wait(0.5);
    this.hide('smoke');
    this.show('guan');
    await this.speak('10010', '10011');
    this.win();
  }

  protected async loseAnim() {
    this.playAnimation('leftSpine1', 'ku');
    await this.speak('10004');
    this.playAnimation('rightSpine1', 'ku');
    await this.speak('10005');
  }
}
