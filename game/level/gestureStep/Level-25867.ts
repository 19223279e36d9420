import { ErrandLevelBase } from './ErrandLevelBase.ts';
import type scene from './Level-25867.scene.ts';

/**
 * Above an office, below a home. The kettle is wanted twice, and not
 * by the flowers. The clock ends the day, whatever is done by then.
 */
export default class Level25867 extends ErrandLevelBase<typeof scene> {
  protected override readonly boxes = {
    weiqunBox: { id: 1, onto: 'nv1' },
    suanpan: { id: 2, onto: 'popo' },
    doubleClick3: { doubleTap: 'drawer', brings: ['chouti', 'move3'] },
    move3: { id: 3, onto: 'popo', does: () => this.change('popo', { shows: ['jing'] }) },
    yinxiang: { id: 4, onto: 'lao' },
    maoxian: { id: 5, onto: 'popo' },
    jiaozi: { id: 6, onto: 'kehu' },
    hu: {
      uses: [
        { id: 20, onto: 'hua' },
        { id: 8, onto: 'shan', stays: true, does: () => this.#useKettle(9) },
        { id: 9, onto: 'naiping', stays: true, does: () => this.#useKettle(8) },
      ],
    },
    naiping: { id: 10, onto: 'wawa' },
    doubleClick4: { doubleTap: 'cupboard', brings: ['gui', 'move4'] },
    move4: { id: 11, onto: 'diban', hides: ['gui'] },
    shouji: { id: 12, onto: 'nv' },
    zhong: { id: 13, stays: true },
  } as const;

  /** It goes back on the shelf while it is still wanted. */
  #useKettle(other: number) {
    if (this.completed.has(other)) this.hide('hu');
    else this.putBack('hu');
  }

  protected override async finish() {
    const goHome = () => {
      this.hide('scene2');
      this.show('scene3');
    };
    await this.changeScene(goHome, 0.6, '晚上');
    return super.finish();
  }

  protected override async winAnim() {
    await this.speak('14', '15');
    await super.winAnim();
  }
  protected override loseAnim() {
    return this.speak('16', '17');
  }
}
