// A list of cards at the lower edge. A finger that goes along the list scrolls it; any other one takes the thing out of its
// card and carries it over the scene.

import type { Point } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { copy } from '../../engine/prefab.ts';
import { fingers, TOUCH_KINDS, type Touch } from '../../engine/touch.ts';
import { tween } from '../../engine/tween.ts';
import { Layout } from '../../engine/widgets/index.ts';
import { LongShelf } from './LongShelf.ts';
import { showPicture } from './pictures.ts';

/** The contents of a card. The tables of a family know more of an item. */
export interface ItemRow {
  readonly id: number;
  readonly name: string;
  /** A child of "iconSpriteNodes". */
  readonly iconId: string;
  /** Written on the thing itself, in place of its name below: words to carry. */
  readonly word?: string;
}

export interface ItemCard<Row extends ItemRow = ItemRow> {
  readonly node: Node;
  /** The thing that is taken out of the card. */
  readonly icon: Node;
  row: Row;
}

const HOME_SECONDS = 0.15;
/**
 * Lies on the window of the list. Beside it lie "pre_listItem", the card that is copied, "iconSpriteNodes" with a
 * picture for each item, and "moveLayer", in which things are carried; "moreLeft" and "moreRight", where there are any,
 * show that the list goes on.
 */
export class ItemList<Row extends ItemRow = ItemRow> extends LongShelf {
  /** Asked before a card is touched: several lists and a scene share one finger. */
  ready: () => boolean = () => true;
  /** A finger lies on a card; perhaps it only scrolls. */
  touched: (card: ItemCard<Row>) => void = () => {};
  /** A thing moves with the finger. */
  carried: (card: ItemCard<Row>) => void = () => {};
  /** Called once, when it leaves the list. */
  lifted: (card: ItemCard<Row>) => void = () => {};
  /** Where it is carried, seen from the finger. */
  inHand: Point = { x: 0, y: 0 };
  /** A thing was let go over the scene. True when it is used up: its card leaves the list. */
  dropped: (card: ItemCard<Row>) => boolean = () => false;
  /** The item with which this one can be joined. */
  partnerOf: (row: Row) => number | undefined = () => undefined;
  /** The reaction of a thing in the wrong place, before it flies home. */
  refused: (card: ItemCard<Row>) => Promise<void> | undefined = () => undefined;
  /** The finger is gone, and the thing is in the list as before. */
  returned: (card: ItemCard<Row>) => void = () => {};
  readonly cards: ItemCard<Row>[] = [];
  readonly #hand = { of: 'ItemList' };
  #touch: number | undefined;
  #held: ItemCard<Row> | undefined;
  #carries = false;

  override onEnable(): void {
    if (!this.content.get(Layout)) this.content.put(new Layout(), { spacingX: 14, padding: 20 });
    const { node } = this;
    node.on('touchStart', (touch: Touch) => this.#take(touch), this.#hand);
    node.on('touchMove', (touch: Touch) => this.#carry(touch), this.#hand);
    node.on('touchEnd', (touch: Touch) => this.#letGo(touch), this.#hand);
    node.on('touchCancel', (touch: Touch) => this.#letGo(touch), this.#hand);
    super.onEnable(); // hears of each touch after the hand
  }

  /** Hidden under a finger, the list has everything back at once. */
  override onDisable(): void {
    for (const kind of TOUCH_KINDS) this.node.off(kind, undefined, this.#hand);
    const card = this.#held;
    this.#forget();
    if (card) this.#putIn(card);
    super.onDisable();
  }

  // ---- cards -------------------------------------------------------------------------------------

  add(row: Row): ItemCard<Row> {
    const node = copy(this.#beside('pre_listItem'));
    node.active = true;
    const card = { node, icon: node.child('icon_Root')!, row };
    card.icon.name = node.name = `item${row.id}`; // whoever carries it is asked what it is
    this.content.add(node);
    this.cards.push(card);
    this.change(card, row);
    return card;
  }

  cardOf(id: number): ItemCard<Row> | undefined {
    return this.cards.find(card => card.row.id === id);
  }

  /** The card becomes another item: a tool's next use, or two things put together. */
  change(card: ItemCard<Row>, row: Row): void {
    card.row = row;
    card.node.child('lbl_name')!.get(Label)!.text = row.word ? '' : row.name;
    const word = card.icon.child('word')?.get(Label);
    if (word) word.text = row.word ?? '';
    const picture = this.#beside('iconSpriteNodes').child(row.iconId);
    if (!picture) throw new Error(`item ${row.id} has no picture "${row.iconId}"`);
    const image = card.icon.child('img_Icon')!;
    const room = this.#beside('pre_listItem').find(row.word ? 'icon_Root' : 'icon_Root/img_Icon')!;
    showPicture(image, picture, room.width, room.height);
  }

  /** The card leaves, and the others close up. Its thing goes too, unless the level has taken it to another place. */
  remove(card: ItemCard<Row>): void {
    this.cards.splice(this.cards.indexOf(card), 1);
    if (card.icon.parent === this.#beside('moveLayer')) card.icon.destroy();
    tween(card.node)
      .to(HOME_SECONDS, { width: 0, scale: 0 })
      .call(() => card.node.destroy())
      .start();
  }

  #beside(name: string): Node {
    const node = this.node.parent?.child(name);
    if (!node) throw new Error(`the list "${this.node.name}" has no "${name}" beside it`);
    return node;
  }

  // ---- the finger --------------------------------------------------------------------------------

  #take(touch: Touch): void {
    if (fingers.isDown(this.#touch) || !this.ready()) return;
    this.#forget();
    this.#touch = touch.id;
    this.#held = this.cards.find(({ node }) => node.live && node.holds(touch.at));
    if (!this.#held) return;
    if (this.#held.icon.parent !== this.#held.node) this.#putIn(this.#held); // it was still on its way home
    if (this.turnAt(touch.at) === 0) this.touched(this.#held); // or it is only the sign that is tapped
  }

  #carry(touch: Touch): void {
    if (touch.id !== this.#touch || !this.#held) return;
    const { icon } = this.#held;
    if (!this.#carries) {
      const partner = this.cardOf(this.partnerOf(this.#held.row) ?? -1);
      if (!this.gives(touch, partner && [partner.node])) return;
      if (this.turnAt(touch.startAt) !== 0) this.touched(this.#held);
      this.#carries = true;
      this.stop();
      icon.moveTo(this.#beside('moveLayer'));
      this.lifted(this.#held);
    }
    icon.worldPosition = { x: touch.at.x + this.inHand.x, y: touch.at.y + this.inHand.y };
    this.carried(this.#held);
  }

  #letGo(touch: Touch): void {
    if (touch.id !== this.#touch) return;
    const [card, carried] = [this.#held, this.#carries];
    this.#forget();
    if (!card) return;
    if (carried && touch.lifted && this.dropped(card)) {
      this.remove(card);
      return;
    }
    if (carried) {
      const shown = touch.lifted ? this.refused(card) : undefined;
      if (shown) shown.then(() => this.#flyHome(card));
      else this.#flyHome(card);
    }
    this.returned(card);
  }

  #forget(): void {
    this.#touch = undefined;
    this.#held = undefined;
    this.#carries = false;
  }

  #flyHome(card: ItemCard<Row>): void {
    const home = card.icon.parent!.toLocal(card.node.toWorld(this.#home));
    tween(card.icon)
      .to(HOME_SECONDS, home, 'quadOut')
      .call(() => this.#putIn(card))
      .start();
  }

  #putIn({ icon, node }: ItemCard<Row>): void {
    icon.stopTweens();
    icon.setParent(node);
    icon.position = this.#home;
  }

  get #home() {
    return this.#beside('pre_listItem').child('icon_Root')!.position;
  }
}
