import type { ItemCard } from '../../stagecraft/ItemList.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import { isOn } from '../../stagecraft/shapes.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type scene from './Level-31860.scene.ts';
import { ListPlacementLevelBase, type PlacedRow } from './ListPlacementLevelBase.ts';

/** Everybody has his own shadow, and there is a word for the one that is far behind. */
export default class Level31860 extends ListPlacementLevelBase<typeof scene> {
  #isFarOff: Fleeting = false;

  protected override checkIsCanSet(card: ItemCard<PlacedRow>) {
    const there = [...this.named(`page${this.page}`).all()].filter(({ live }) => live);
    const isOver = (name: string) => there.some(one => one.name.startsWith(name) && isOn(card.icon, one));
    this.#isFarOff = isOver('stowaway') && !isOver('raw_') && !isOver('ren');
    const shadow = this.dict.get(`raw_${card.row.id}`);
    return shadow?.live === true && isOn(card.icon, shadow) && super.checkIsCanSet(card);
  }

  protected override mistake(...told: Parameters<ListPlacementLevelBase['mistake']>) {
    if (this.#isFarOff) this.tell(`far${this.page}`);
    return super.mistake(...told);
  }

  protected override wayTo(step: TipId) {
    const way = super.wayTo(step);
    return way?.onto ? { ...way, onto: this.dict.get(`raw_${step}`) } : way;
  }
}
