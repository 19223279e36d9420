import { boxesMeet } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { doubleFingerScaleCtl } from '../../common/component/doubleFingerScale/doubleFingerScaleCtl.ts';
import type { Scene } from '../../common/scene.ts';
import type { ItemCard } from '../../stagecraft/ItemList.ts';
import { type CardRow, TimedListLevelBase } from '../../stagecraft/TimedListLevelBase.ts';

const COVER_SECONDS = 2;
const FADE_SECONDS = 0.5;

/**
 * Cards of a list belong into a large picture that can be moved and zoomed. A mistake only sends the card home, unless the scene
 * has hearts. The lines "start", "start2" open it, "win" and "win2" close it.
 */
export abstract class ListPictureLevelBase<S extends Scene = Scene> extends TimedListLevelBase<S> {
  protected override readonly cheerSeconds: number = 2;

  /** The whole picture is seen first, then it comes nearer. */
  override async onAssetLoadedAllFinishHandle(): Promise<void> {
    this.initUI();
    const view = this.named('touchNode').get(doubleFingerScaleCtl)!;
    const root = (view.map = this.named('root'));
    view.resetMap();
    const cover = this.dict.get('show');
    if (cover)
      await tween(cover).wait(COVER_SECONDS).to(FADE_SECONDS, { opacity: 0 }).set({ active: false }).start().done();
    await tween(root)
      .wait(FADE_SECONDS)
      .to(FADE_SECONDS, { scaleX: view.maxScale, scaleY: view.maxScale }, 'sineInOut')
      .start()
      .done();
    this.state = 'waitTouch';
    this.tell('start', 'start2');
  }

  /** Of several places under a card, the one on top. */
  protected override slotUnder({ icon, row }: ItemCard<CardRow>): Node | undefined {
    const place = icon.worldBox();
    return this.slots.findLast(slot => this.accepts(slot, row) && !slot.active && boxesMeet(place, slot.worldBox()));
  }

  protected accepts(slot: Node, { id }: CardRow): boolean {
    return slot.name === `slot${id}`;
  }

  protected override cryAction(): undefined {}

  protected override fill(slot: Node, row: CardRow): void {
    this.setShown(`place${row.id}`, false);
    super.fill(slot, row);
  }

  protected override async checkWin(): Promise<void> {
    if (!this.slots.every(slot => slot.active)) return;
    this.state = 'over';
    await this.wait(this.cheerSeconds);
    if (this.table.lines?.win) await this.actOut('win', 'win2');
    this.suc(0);
  }
}
