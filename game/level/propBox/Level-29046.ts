import type { TipId } from '../../level3/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/StoryLevel.ts';
import { BowlLevelBase } from './BowlLevelBase.ts';
import type scene from './Level-29046.scene.ts';

/** They order in riddles, and the last one has to be caught. */
export default class Level29046 extends BowlLevelBase<typeof scene> {
  protected readonly orders = [
    [1, 2],
    [4, 8],
    [3, 3],
    [1, 5],
    [2, 6],
    [7, 5],
    [1, 4, 3, 5],
  ];

  protected override wayTo(step: TipId): WayTo | undefined {
    return Number(step) === 8 ? this.wayWith('clickBox_8') : super.wayTo(step);
  }
}
