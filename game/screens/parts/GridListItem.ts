import { Component } from '../../../engine/component.ts';

/** An item of a long list. Its node shows one entry after another while the list scrolls. */
export class GridListItem<Entry = unknown> extends Component {
  #data: Entry | undefined;

  get data(): Entry | undefined {
    return this.#data;
  }
  set data(data: Entry | undefined) {
    this.#data = data;
    this.dataChanged();
  }

  /** Shows the new entry. */
  dataChanged(): void {}
}
