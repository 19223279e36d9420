import { Component } from '../../../engine/component.ts';
import { Label } from '../../../engine/label.ts';
import { Node } from '../../../engine/node.ts';
import { Pool } from '../../../engine/pool.ts';
import { copy } from '../../../engine/prefab.ts';
import { PageView } from '../../../engine/widgets/index.ts';
import { MyPageView_pageItem } from './MyPageView_pageItem.ts';
import { MyPageView_pageNumItem } from './MyPageView_pageNumItem.ts';

const TEN = 10;

type State = 'rest' | 'scroll';

/** A long list on pages, in the page view of its node. Only the open page and its neighbours are filled. */
export class MyPageView<Entry = unknown> extends Component {
  inPageItemCount = 6;
  /** How much of a page the finger must pull to turn it, 0 to 1. */
  scrollChange = 0.2;
  pageScrollTime = 0.3;
  /** The template of a page: a node with a component that extends `MyPageView_pageItem`. */
  pageItemNode!: Node;
  /** Where the number of the page stands, as in 3/24. */
  lbCurPage: Node | undefined;
  btnPreviousPage: Node | undefined;
  btnNextPage: Node | undefined;
  /** A row of numbers that lead to their pages: as many as these around the current one. */
  showPageNumFlag = false;
  pageNumNode: Node | undefined;
  /** The template of a number: a node with `MyPageView_pageNumItem`. */
  pageNumItemNode: Node | undefined;
  createPageNumMaxCount = 5;

  _state: State = 'rest';
  _needCreatePageItemCount = 0;
  #list: readonly Entry[] = [];
  /** Empty places, side by side; the few filled pages go from one to the other. */
  #places: Node[] = [];
  readonly #filled = new Map<number, Node>();
  readonly #spare = new Pool();
  #page = -1;

  override onLoad(): void {
    this.pageItemNode.active = false;
    if (this.pageNumItemNode) this.pageNumItemNode.active = false;
    Object.assign(this.#view, { pullShare: this.scrollChange, turnSeconds: this.pageScrollTime });
  }

  override onEnable(): void {
    this.node.on('scrolling', () => this.setState('scroll'), this);
    this.node.on('scroll-ended', () => this.setState('rest'), this);
  }
  override onDisable(): void {
    for (const event of ['scrolling', 'scroll-ended']) this.node.off(event, undefined, this);
  }
  override onDestroy(): void {
    this.#spare.clear();
  }

  override update(): void {
    if (this.#places.length > 0 && this.#view.page !== this.#page) this.#open(this.#view.page);
  }

  get #view(): PageView {
    const view = this.node.get(PageView);
    if (!view) throw new Error(`"${this.node.name}" has no page view`);
    return view;
  }

  /** Shows a list, opened where its entry number `current` is, counted from 1. */
  setDataByLevel(list: readonly Entry[], current: number): void {
    const { content } = this.#view;
    for (const place of this.#places) place.destroy();
    this.#filled.clear();
    this.#spare.clear(); // pages keep the first list that they are given
    this.#list = list;
    this._needCreatePageItemCount = Math.ceil(list.length / this.inPageItemCount);
    const { width, height } = content.parent!;
    content.width = width * this._needCreatePageItemCount;
    this.#places = Array.from({ length: this._needCreatePageItemCount }, (_, i) => {
      const place = Object.assign(new Node(`page${i + 1}`), { width, height });
      return content.add(place, { x: content.box.x + (i + 0.5) * width, y: 0 });
    });
    if (this.#places.length > 0) this.setCurPageIndex(Math.floor((current - 1) / this.inPageItemCount));
  }

  /** The pages that are filled now. */
  getPages(): Node[] {
    return [...this.#filled.values()];
  }

  // ---- turning -------------------------------------------------------------------------------------

  /** While a page turns, taps are no taps. */
  isScroll(): boolean {
    return this._state === 'scroll';
  }
  setState(state: State): void {
    this._state = state;
  }
  getInPageItemCount(): number {
    return this.inPageItemCount;
  }

  /** Opens a page, counted from 0. */
  setCurPageIndex(index: number): void {
    const page = Math.min(Math.max(0, index), this._needCreatePageItemCount - 1);
    this.#open(page);
    this.#view.page = page;
  }

  nextTenPage(): void {
    this.#leaf(TEN);
  }
  previousTenPage(): void {
    this.#leaf(-TEN);
  }

  /** Past one end of the list comes the other. */
  #leaf(pages: number): void {
    if (this.isScroll()) return;
    const [page, last] = [this.#view.page + pages, this._needCreatePageItemCount - 1];
    this.setCurPageIndex(page > last ? 0 : page < 0 ? last : page);
  }

  #open(page: number): void {
    this.#page = page;
    const near = [page, page + 1, page - 1].filter(index => this.#places[index]);
    for (const [index, node] of this.#filled) {
      if (near.includes(index)) continue;
      this.#filled.delete(index);
      this.#spare.put(node);
    }
    for (const index of near) if (!this.#filled.has(index)) this.#fill(index);
    const number = this.lbCurPage?.get(Label);
    if (number) number.text = `${page + 1}/${this._needCreatePageItemCount}`;
    for (const button of [this.btnPreviousPage, this.btnNextPage]) if (button) button.active = true;
    if (this.showPageNumFlag) this.#showNumbers(page);
  }

  #showNumbers(page: number): void {
    const [row, template] = [this.pageNumNode, this.pageNumItemNode];
    if (!row || !template) return;
    const count = Math.min(this.createPageNumMaxCount, this._needCreatePageItemCount);
    const first = Math.min(Math.max(0, page - Math.floor(count / 2)), this._needCreatePageItemCount - count);
    while (row.children.length < count) row.add(copy(template));
    for (const [i, node] of row.children.entries()) {
      node.active = i < count;
      node.get(MyPageView_pageNumItem)?.updateData(first + i, first + i === page, index => this.setCurPageIndex(index));
    }
  }

  #fill(index: number): void {
    const node = this.#spare.get() ?? copy(this.pageItemNode);
    node.position = { x: 0, y: 0 };
    node.active = true;
    this.#filled.set(index, node);
    this.#places[index]!.add(node);
    const count = Math.min(this.inPageItemCount, this.#list.length - index * this.inPageItemCount);
    node.get(MyPageView_pageItem)?.updateData(this.#list, index, count, this.inPageItemCount);
  }
}
