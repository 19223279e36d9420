import type { Node } from '../../../engine/node.ts';
import { Pool } from '../../../engine/pool.ts';
import { copy } from '../../../engine/prefab.ts';
import { MyPageView_pageItem } from '../parts/MyPageView_pageItem.ts';
import { levelView_levelItemNode } from './levelView_levelItemNode.ts';

/** A page of the list of levels. */
export class levelView_pageItemNode extends MyPageView_pageItem<number> {
  _itemPool: Pool | undefined;
  _dataArr: readonly number[] | undefined;
  _inPageItemCount = 0;

  get inPageItemNode(): Node {
    return this.node.child('inPageItemNode')!;
  }
  get layoutNode(): Node {
    return this.node.child('layoutNode')!;
  }

  override onLoad(): void {
    this.inPageItemNode.active = false;
  }

  override onDestroy(): void {
    this._itemPool?.clear();
  }

  /** Places behind the last level are filled too: they promise more. */
  override updateData(list: readonly number[], index: number, _count: number, inPageItemCount: number): void {
    super.updateData(list, index, inPageItemCount, inPageItemCount);
    this._dataArr ??= list;
    this._inPageItemCount = inPageItemCount;
    this._itemPool ??= new Pool();
    for (const item of this.layoutNode.children) this._itemPool.put(item);
    this.createItem();
  }

  override initItem(place: number): void {
    const item = this._itemPool?.get() ?? copy(this.inPageItemNode);
    item.active = true;
    item.stopTweens();
    item.scale = 1;
    this.layoutNode.add(item);
    const position = this._index * this._inPageItemCount + place;
    item.get(levelView_levelItemNode)?.onRefresh(this._dataArr?.[position], position);
  }
}
