import { Component } from '../../../engine/component.ts';

/** A page of a list. A few of them take turns, so each is filled anew when its place comes near. */
export class MyPageView_pageItem<Entry = unknown> extends Component {
  /** Counted from 0. */
  _index = 0;
  _createItemCount = 0;
  readonly #create = () => this.initItem(this.#created++);
  #created = 0;

  getPageIndex(): number {
    return this._index;
  }

  /** Called for each page that the player may soon see. Whoever writes it calls `createItem` in the end. */
  updateData(_list: readonly Entry[], index: number, createItemCount: number, _inPageItemCount: number): void {
    this._index = index;
    this._createItemCount = createItemCount;
  }

  /** One item a frame, so that a page that turns does not stumble. */
  createItem(): void {
    this.cancel(this.#create);
    this.#created = 0;
    if (this._createItemCount > 0) this.every(0, this.#create, this._createItemCount);
  }

  /** Makes the item at this place of the page, counted from 0. */
  initItem(_place: number): void {}
}
