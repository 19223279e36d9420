import { boxesMeet } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { doubleFingerScaleCtl } from '../../common/component/doubleFingerScale/doubleFingerScaleCtl.ts';
import type { Scene } from '../../common/scene.ts';
import type { ItemCard } from '../../stagecraft/ItemList.ts';
import { type CardRow, TimedListLevelBase } from '../../stagecraft/TimedListLevelBase.ts';

const COVER_SECONDS = 2;
const FADE_SECONDS = 0.5;

/** Cards of a list belong into a large picture that can be moved and zoomed. A mistake only sends the card home. */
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
}
