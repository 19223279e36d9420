import type scene from './Level-27491.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** The points for the seven ways to breathe: the shovel doesn't count. */
const BREATHS = 70;

/** Seven ways to get some air, and then a shovel. */
export default class Level27491 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly boxes = {
    zhulin: { id: 1, onto: 'nv_box' },
    fanhe_close: { doubleTap: 'lunch', brings: ['fanhe_open', 'shala'] },
    shala: { id: 2, onto: 'nv_box', hides: ['fanhe_open'] },
    she_box: {
      uses: [
        { id: 3, onto: 'di_box' },
        { id: 9, onto: 'nv_box' },
      ],
    },
    nvpu_xiuzi: { swipe: 'up', past: 8, hides: ['dan'], brings: ['xiandan'] },
    xiandan: { id: 4, onto: 'nv_box' },
    qingcao: { id: 5, onto: 'nv_box' },
    canshu_box: { id: 6, onto: 'nv_box' },
    yueliang: {
      uses: [
        { id: 7, onto: 'nv_box' },
        { id: 7, onto: 'hai' },
        { id: 7, onto: 'tian' },
      ],
    },
    tie_chan: { id: 8, onto: 'nv_box' },
  } as const;

  /** The bar shows how much of the tide is left. */
  protected override showProgress(): void {
    this.fillBar(1 - this.curScore / BREATHS, '');
  }

  /** He says where he goes, lays down his shovel, and walks off. */
  protected override async turnPage(): Promise<void> {
    await super.turnPage();
    this.follow('leaves');
  }
}
