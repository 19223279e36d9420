/*
 * Adds covered numbers to the list of pictures. Opening a box sends its girl's cue, which makes
 * her wave; until then usesOf gives her number no place to go, and wayTo points to the cover
 * first.
 */
import { followLine } from '../../stagecraft/cues.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-27411.scene.ts';
import { ListPictureLevelBase, type PlacingRow } from './ListPictureLevelBase.ts';

/** Three girls hide their number: behind a present, an umbrella and a cloth. They take none before they have shown it. */
const COVERS = { 5: 'parasol', 7: 'box', 12: 'cloth' } as const;

export default class Level27411 extends ListPictureLevelBase<typeof scene> {
  protected override readonly boxes = {
    box: { does: () => this.#poses(7) },
    parasol: { swipe: 'up', past: 40, does: () => this.#poses(5) },
    cloth: { hold: 0.8, does: () => this.#poses(12) },
  } as const;

  #poses(id: 5 | 7 | 12): void {
    followLine(this.dict, `shown${id}`);
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const cover = COVERS[step as keyof typeof COVERS];
    const way = cover && this.wayWith(cover);
    // Without a cover, or with no way left to open it, the base class gives the hint for dragging.
    return way ? { ...way, done: 0 } : super.wayTo(step);
  }

  protected override usesOf(row: PlacingRow) {
    const cover = COVERS[row.id as keyof typeof COVERS];
    // An empty list means the number fits nowhere yet.
    return cover && this.at(cover).active ? [] : super.usesOf(row);
  }
}
