import type scene from './Level-26875.scene.ts';
import { SortingLevelBase } from './SortingLevelBase.ts';

const FRONT = [250, -710] as const;
const STAGE = [-200, -360] as const;

/** Things that help somebody sing are for the one who can; those that help against being heard are for the other. */
export default class Level26875 extends SortingLevelBase<typeof scene> {
  protected override readonly shuffledBelow = 15;

  protected override readonly reactions = {
    3: { left: { shows: ['huatong'] }, right: { throws: true } },
    5: { left: { shows: ['jita'] } },
    6: { right: { shows: ['gaogenxie'], hides: ['shoes'] } },
    8: { right: { shows: ['mojing'] } },
    12: { right: { shows: ['mianmo'], hides: ['mojing'] } },
    13: { left: { shows: ['qunzi1'], hides: ['clothes'] }, right: { throws: true } },
    14: { left: { act: 'shi', throws: true }, right: { shows: ['qunzi2', 'liangpian'], hides: ['clothes'] } },
    16: { right: { shows: ['hua'] } },
    18: { left: { throws: true }, right: { shows: ['jiangbei'] } },
  } as const;

  protected async startGame() {
    await this.speak('10001');
    this.playAnimation('kc_nv2', 'daiji4');
    await this.speak('10002');
    this.show('magic');
    this.playLevelSound('magic');
    await this.playAnimation('kc_nv2', 'daiji5', false);
    this.map1To2('10003', 'plan');
  }

  protected async winAnim() {
    await this.cut('map2', 'map3', () => {
      this.enter('leftSpine1', 'map3', STAGE);
      this.enter('rightSpine1', 'map3', FRONT);
      this.playAnimation('leftSpine1', 'chang');
      this.playAnimation('rightSpine1', 'fankui');
    });
    await this.speak('10004');
    this.suc();
  }

  protected async loseAnim() {
    await this.cut('map2', 'map4', () => {
      this.enter('rightSpine1', 'map4', STAGE);
      this.enter('leftSpine1', 'map4', FRONT);
      this.playAnimation('rightSpine1', 'de');
      this.playAnimation('leftSpine1', 'fankui');
    });
    await this.speak('10005');
  }
}
