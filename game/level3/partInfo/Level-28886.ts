/*
 * Describes a matching game by data alone: the fields name who can be given something, and pair
 * each thing with its step id and its one receiver for the base class.
 */
import type scene from './Level-28886.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** Two things for each child: what belongs to the work, and what comes home from it. */
export default class Level28886 extends PartInfoLevelBase<typeof scene> {
  /**
   * Equals the highest id in the table below, whose ids run from 1 without a gap.
   */
  protected override readonly partInfo = 12;
  protected override readonly takers = ['hai1', 'hai2', 'hai3', 'hai4', 'hai5', 'hai6'] as const;
  /**
   * Child n gets the ids 2n - 1 and 2n: 7 and 8, for example, both go onto hai4.
   */
  protected override readonly boxes = {
    guochan: { id: 1, onto: 'hai1' },
    paomian: { id: 2, onto: 'hai1' },
    tingzhen: { id: 3, onto: 'hai2' },
    yanquan: { id: 4, onto: 'hai2' },
    fangxiang: { id: 5, onto: 'hai3' },
    daohang: { id: 6, onto: 'hai3' },
    suanpan: { id: 7, onto: 'hai4' },
    qianbao: { id: 8, onto: 'hai4' },
    chabei: { id: 9, onto: 'hai5' },
    zhentou: { id: 10, onto: 'hai5' },
    laba: { id: 11, onto: 'hai6' },
    tang: { id: 12, onto: 'hai6' },
  } as const;
}
