/*
 * Gives the eleven disorders a gesture and a step id, and plays the ending itself, because the
 * owner has to walk in between two lines.
 */
import type scene from './Level-30035.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** Each disorder is put right as one would do it at home. */
export default class Level30035 extends PartInfoLevelBase<typeof scene> {
  protected readonly partInfo = 11;
  protected override readonly boxes = {
    hua: { id: 1, tap: 30 },
    shu: { id: 2, onto: 'jia' },
    wazi: { id: 3, onto: 'wazi2' },
    chouti: { id: 4, tap: 30 },
    ditan: { id: 5, swipe: 'left' },
    xiangjiao: { id: 6, onto: 'tong' },
    huasa: { id: 7, hold: 1 },
    zhong: { id: 8, tap: 30 },
    kaodian: { id: 9, onto: 'shafa' },
    beizi: { id: 10, onto: 'zhuo' },
    taideng: { id: 11, doubleTap: 'taideng' },
  } as const;

  protected override async winAnim(): Promise<void> {
    await this.tell('win');
    // The owner is hidden up to here and `win2` is his, so he comes in after the thief's `win` and
    // before the rest. `suc` follows when the last line has been awaited.
    await this.comesIn('zhuren');
    await this.tell('win2', 'win3', 'win4');
    this.suc();
  }
}
