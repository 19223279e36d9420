/*
 * Keeps a long scrolling list down to the nodes in view. Entries come in through `setData`, which
 * sizes the content and has the visible rows built; from then on `update` runs `#fill` each frame,
 * which turns the scroll offset into a range of rows, puts nodes outside it into a pool and brings
 * nodes for rows that came in. A node is either in `#shown`, under the index of its entry, or in
 * `#spare`. Places are worked out from the template's size, so every item takes equal room, and a
 * change of type, spacing or padding needs a new `setData` to take full effect.
 */
import { Component } from '../../../engine/component.ts';
import type { Node } from '../../../engine/node.ts';
import { Pool } from '../../../engine/pool.ts';
import { copy } from '../../../engine/prefab.ts';
import { ScrollView } from '../../../engine/widgets/index.ts';
import { GridListItem } from './GridListItem.ts';

/** One item beside the other, as many as there is room for, or one to a line. */
export const ListType = { Line: 0, Grid: 1 } as const;
/** A grid fills row by row, or column by column. */
export const StartAxisType = { Horizontal: 0, Vertical: 1 } as const;

/** A long list in the scroll view of its node. Only what can be seen has nodes; they are used again while it scrolls. */
export class GridListView<Entry = unknown> extends Component {
  /** The template of an item: a node with a component that extends `GridListItem`. */
  GridListItem!: Node;
  type: number = ListType.Line;
  startAxis: number = StartAxisType.Horizontal;
  _padding = 0;
  spaceX = 0;
  spaceY = 0;
  bScrolling = false;
  itemDataList: readonly Entry[] = [];
  readonly #shown = new Map<number, Node>();
  readonly #spare = new Pool();

  override onLoad(): void {
    this.GridListItem.active = false;
  }

  override onEnable(): void {
    this.node.on('scrolling', () => void (this.bScrolling = true), this);
    this.node.on('scroll-ended', () => void (this.bScrolling = false), this);
  }
  override onDisable(): void {
    for (const event of ['scrolling', 'scroll-ended']) this.node.off(event, undefined, this);
  }
  override onDestroy(): void {
    this.#spare.clear();
  }

  override update(): void {
    this.#fill();
  }

  get scrollView(): ScrollView {
    const scrollView = this.node.get(ScrollView);
    if (!scrollView) throw new Error(`the list "${this.node.name}" has no scroll view`);
    return scrollView;
  }
  get itemHeight(): number {
    return this.GridListItem.height;
  }
  /** The nodes that there are now, in the order of the list. */
  get itemList(): Node[] {
    return [...this.#shown].sort(([a], [b]) => a - b).map(([, node]) => node);
  }
  getItems(): Node[] {
    return this.itemList;
  }
  getListData(): readonly Entry[] {
    return this.itemDataList;
  }

  setData(list: readonly Entry[]): void {
    this.itemDataList = list;
    // The last row has no gap below it. With 10 entries in 3 columns there are 4 rows; at height
    // 100, gap 10 and padding 20 that gives 40 + 440 - 10 = 470.
    this.scrollView.content.height = 2 * this._padding + this.#rows * (this.itemHeight + this.spaceY) - this.spaceY;
    this.setStartIndex();
  }

  /** Puts another entry in the place of one that there is. */
  changeItem(index: number, entry: Entry): void {
    // `with` counts negative indexes from the end and throws beyond it, so both are turned away
    // first. It makes a new array, and the caller's list stays as it was.
    if (!(index in this.itemDataList)) return;
    this.itemDataList = this.itemDataList.with(index, entry);
    this.setStartIndex();
  }

  /** Shows every item anew. */
  setStartIndex(): void {
    // `#fill` skips an index that has a node, so nodes left in place would go on showing their old
    // entries.
    for (const index of this.#shown.keys()) this.#putAway(index);
    this.#fill();
  }

  get #columns(): number {
    if (this.type !== ListType.Grid) return 1;
    // One gap is added because the last column needs none after it. Width 640, padding 20, gap 10
    // and items of 200 give 610 / 210, so 2 columns. An item wider than the room still gets one,
    // which keeps `#rows` from dividing by zero.
    const room = this.scrollView.content.width - 2 * this._padding + this.spaceX;
    return Math.max(1, Math.floor(room / (this.GridListItem.width + this.spaceX)));
  }

  get #rows(): number {
    return Math.ceil(this.itemDataList.length / this.#columns);
  }

  #fill(): void {
    const { content, offset } = this.scrollView;
    const line = this.itemHeight + this.spaceY;
    const [rows, columns] = [this.#rows, this.#columns];
    // Rows that are partly in view count. With padding 20, a line of 110, offset 250 and a view
    // 400 high, `first` is 2 and `end` is 6, itself not included.
    const first = Math.max(0, Math.floor((offset.y - this._padding) / line));
    const end = Math.min(rows, Math.ceil((offset.y + content.parent!.height - this._padding) / line));
    const isByColumns = this.type === ListType.Grid && this.startAxis === StartAxisType.Vertical;
    const placeOf = (index: number) =>
      isByColumns
        ? { column: Math.floor(index / rows), row: index % rows }
        : { column: index % columns, row: Math.floor(index / columns) };
    // Nodes are put away before new ones are brought, so a row that leaves can serve the row that
    // enters in the same pass.
    for (const index of this.#shown.keys()) {
      const { row } = placeOf(index);
      if (row < first || row >= end || index >= this.itemDataList.length) this.#putAway(index);
    }
    for (let row = first; row < end; row++) {
      for (let column = 0; column < columns; column++) {
        const index = isByColumns ? column * rows + row : row * columns + column;
        // The last row or column may be partly filled: 10 entries by columns in 4 rows have no
        // index 10 or 11.
        if (index < this.itemDataList.length && !this.#shown.has(index)) this.#bring(index, placeOf(index), columns);
      }
    }
  }

  #bring(index: number, { column, row }: { readonly column: number; readonly row: number }, columns: number): void {
    const { content } = this.scrollView;
    const { width, height, anchorX, anchorY } = this.GridListItem;
    const node = this.#spare.get() ?? copy(this.GridListItem);
    // Half of what the columns and the gaps between them leave free, so the block of columns
    // stands in the middle.
    const inset = (content.width - columns * (width + this.spaceX) + this.spaceX) / 2;
    const { x, y } = content.box;
    // Rows count downwards from the top edge while y grows upwards. The anchor terms move the
    // point from the item's corner to its anchor.
    node.position = {
      x: x + inset + column * (width + this.spaceX) + anchorX * width,
      y: y + content.height - this._padding - row * (height + this.spaceY) - (1 - anchorY) * height,
    };
    this.#shown.set(index, node);
    node.active = true;
    content.add(node);
    const item = node.get(GridListItem);
    // The entry comes last, so `dataChanged` runs on a node that is already placed, active and in
    // the content.
    if (item) item.data = this.itemDataList[index];
  }

  #putAway(index: number): void {
    this.#spare.put(this.#shown.get(index)!);
    this.#shown.delete(index);
  }
}
