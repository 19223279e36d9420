import { boxesMeet, distance } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { onClickEvent } from '../../common/LevelUtil.ts';
import type { ItemCard } from '../../stagecraft/ItemList.ts';
import type { CardRow } from '../../stagecraft/TimedListLevelBase.ts';
import type scene from './Level-27580.scene.ts';
import { idOf, PlacingLevelBase } from './PlacingLevelBase.ts';

/** Any herb goes anywhere, and another one may take its place. What is wrong is told when the prescription has been sent. */
export default class Level27580 extends PlacingLevelBase<typeof scene> {
  override isRandomList = true;
  /** What lies in each place. */
  readonly herbs: { [place: number]: CardRow } = {};

  protected override initUI(): void {
    super.initUI();
    onClickEvent(this.at('send'), () => this.#send());
  }

  /** The drawer never runs out of a herb. */
  protected override touchEnd2(card: ItemCard<CardRow>): boolean {
    super.touchEnd2(card);
    return false;
  }

  protected override slotUnder({ icon }: ItemCard<CardRow>): Node | undefined {
    const box = icon.worldBox();
    const away = (slot: Node) => distance(icon.worldPosition, slot.worldPosition);
    const under = this.slots.filter(slot => boxesMeet(box, slot.worldBox()));
    return under.sort((one, other) => away(one) - away(other))[0];
  }

  protected override fill(slot: Node, row: CardRow): void {
    const place = idOf(slot);
    this.herbs[place] = row;
    slot.active = true;
    this.setShown(`place${place}`, false);
    if (row.id === place) this.tipHelper?.delete(place);
    slot.child('written')!.get(Label)!.text = row.name;
    this.playClickSound();
    this.refreshCount();
    if (this.slots.every(one => one.active)) this.show('send');
  }

  /** Beside the prescription nothing is wrong. */
  protected override misplaced(): void {}

  async #send(): Promise<void> {
    if (!this.takesTouches) return;
    this.state = 'checkWin';
    this.hide('send');
    await this.tell('full');
    const wrong = this.slots.find(slot => this.herbs[idOf(slot)]!.id !== idOf(slot));
    if (wrong) this.missed(`您的操作已失误，正确操作为：${this.rowOf(idOf(wrong))!.tips}`);
    if (this.isLostInTheEnd) this.lose();
    else this.checkWin();
  }
}
