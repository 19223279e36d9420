import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { ErrandLevelBase } from './ErrandLevelBase.ts';
import type scene from './Level-27475.scene.ts';

/** The pan is cleaned, five spirits give something of themselves, and all of it goes into the pan. */
export default class Level27475 extends ErrandLevelBase<typeof scene> {
  protected override readonly deeds = {
    4: () => this.show('item10'),
    5: () => this.show('item11'),
    26: () => this.show('baocai'),
    6: () => this.show('item9'),
    7: () => this.show('item12'),
    8: () => this.show('item13'),
  } as const;

  /** The last spirit comes before a cap and the scissors under it. */
  protected override wayTo(step: TipId): WayTo | undefined {
    const way = super.wayTo(step);
    return way?.thing === this.at('item8') ? { ...way, done: 0 } : way;
  }
}
