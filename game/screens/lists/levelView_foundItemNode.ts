import { GridListItem } from '../parts/GridListItem.ts';
import { levelView_levelItemNode } from './levelView_levelItemNode.ts';

export interface FoundLevel {
  readonly devLv: number;
  /** In the list of levels, counted from 0. */
  readonly position: number;
}

/** A level that the player looked for: the same item as on the pages. */
export class levelView_foundItemNode extends GridListItem<FoundLevel> {
  override dataChanged(): void {
    if (this.data) this.node.get(levelView_levelItemNode)?.onRefresh(this.data.devLv, this.data.position);
  }
}
