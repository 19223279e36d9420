import type { Node } from '../node.ts';
import type { Axis } from './axis.ts';
import { ScrollView } from './scroll-view.ts';

/** A finger this fast turns the page, however short its way; in units a second. */
const FLICK = 400;

/**
 * A scroll view that rests on one of its content's children. They lie side by side: a layout can see to that.
 * Its node tells "page-turn" when another page has arrived.
 */
export class PageView extends ScrollView {
  static override readonly copied = [...ScrollView.copied, 'pullShare', 'turnSeconds', 'page'];

  /** How much of a page the finger must pull to turn it. */
  pullShare = 0.25;
  turnSeconds = 0.3;
  #page = 0;
  #told = 0;
  #locked = false;

  constructor() {
    super();
    this.horizontal = true;
  }

  /** In their order, hidden ones left out. */
  get pages(): Node[] {
    return this.content.children.filter(page => page.active && page.valid);
  }

  /** Counted from 0. While a page turns it is already the new one. Setting it shows the page at once. */
  get page(): number {
    return this.#page;
  }
  set page(page: number) {
    this.turnTo(page, 0);
  }

  /** Turns to a page, as far as there are any. Code may do so while the player cannot. */
  turnTo(page: number, seconds = this.turnSeconds): void {
    this.#page = Math.max(0, page);
    if (!this.awake) {
      this.#told = this.#page; // it opens there
      return;
    }
    this.#page = Math.min(this.#page, Math.max(0, this.pages.length - 1));
    this.refresh();
    this.scrollTo({ x: this.#placeOf(this.#page) }, seconds);
  }

  /** The player cannot turn pages. One that he is turning goes on to its place. */
  get locked(): boolean {
    return this.#locked;
  }
  set locked(locked: boolean) {
    this.#locked = locked;
    if (locked && this.awake) this.letGo();
  }

  override onEnable(): void {
    super.onEnable();
    this.turnTo(this.#page, 0);
  }

  override turnWheel(x: number, y: number): void {
    if (this.free && !this.x.gliding) this.turnTo(this.#page + Math.sign(x || y));
  }

  protected override get free(): boolean {
    return !this.#locked && super.free;
  }

  protected override restingPlace(axis: Axis): number {
    return axis === this.x ? axis.within(this.#placeOf(this.#page)) : super.restingPlace(axis);
  }

  protected override fling(): void {
    const { offset, speed } = this.x;
    const pulled = (offset - this.#placeOf(this.#page)) / this.content.parent!.width;
    const turns = Math.abs(speed) > FLICK ? speed * pulled > 0 : Math.abs(pulled) > this.pullShare;
    this.turnTo(this.#page + (turns ? Math.sign(pulled) : 0));
  }

  protected override rest(): void {
    super.rest();
    if (this.#told === this.#page) return;
    this.#told = this.#page;
    this.node.emit('page-turn', this);
  }

  /** The offset that brings a page to the middle. */
  #placeOf(index: number): number {
    const { content } = this;
    const page = this.pages[index];
    if (!page) return 0;
    const middle = page.x + (0.5 - page.anchorX) * page.width + content.anchorX * content.width;
    return middle * content.scaleX - content.parent!.width / 2;
  }
}
