import type { ItemCard } from '../../stagecraft/ItemList.ts';
import { isOn } from '../../stagecraft/shapes.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type scene from './Level-31860.scene.ts';
import { ListPlacementLevelBase, type PlacedRow } from './ListPlacementLevelBase.ts';

/** Everybody has his own shadow. */
export default class Level31860 extends ListPlacementLevelBase<typeof scene> {
  protected override checkIsCanSet(card: ItemCard<PlacedRow>) {
    const shadow = this.dict.get(`raw_${card.row.id}`);
    return shadow?.live === true && isOn(card.icon, shadow) && super.checkIsCanSet(card);
  }

  protected override wayTo(step: TipId) {
    const way = super.wayTo(step);
    return way?.onto ? { ...way, onto: this.dict.get(`raw_${step}`) } : way;
  }
}
