import { boxesMeet, distance } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { onClickEvent } from '../../common/LevelUtil.ts';
import type { ItemCard } from '../../stagecraft/ItemList.ts';
import type { CardRow } from '../../stagecraft/TimedListLevelBase.ts';
import type scene from './Level-27580.scene.ts';
import { idOf, PlacingLevelBase } from './PlacingLevelBase.ts';

/** Any herb goes anywhere. What is wrong is told only when the prescription has been sent, and comes back. */
export default class Level27580 extends PlacingLevelBase<typeof scene> {
  override isRandomList = true;
  /** What lies in each place. */
  readonly herbs: { [place: number]: CardRow } = {};

  protected override initUI(): void {
    super.initUI();
    onClickEvent(this.at('send'), () => this.#send());
  }

  protected override slotUnder({ icon }: ItemCard<CardRow>): Node | undefined {
    const box = icon.worldBox();
    const away = (slot: Node) => distance(icon.worldPosition, slot.worldPosition);
    const free = this.slots.filter(slot => !slot.active && boxesMeet(box, slot.worldBox()));
    return free.sort((one, other) => away(one) - away(other))[0];
  }

  protected override fill(slot: Node, row: CardRow): void {
    const place = idOf(slot);
    this.herbs[place] = row;
    slot.active = true;
    this.setShown(`place${place}`, false);
    slot.child('written')!.get(Label)!.text = row.name;
    this.playClickSound();
    if (this.slots.some(one => !one.active)) return;
    this.show('send');
    this.tell('full');
  }

  #send(): void {
    if (!this.takesTouches) return;
    this.hide('send');
    const wrong = this.slots.filter(slot => this.herbs[idOf(slot)]!.id !== idOf(slot));
    if (wrong.length === 0) {
      this.checkWin();
      return;
    }
    this.tell('wrong');
    for (const slot of wrong) {
      const place = idOf(slot);
      this.list.add(this.herbs[place]!);
      delete this.herbs[place];
      slot.active = false;
      this.setShown(`place${place}`, true);
    }
    this.dealDeductLoveValue();
  }
}
