import type { Node } from '../../../engine/node.ts';
import { fillCard } from '../../stagecraft/pictures.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { SeatSwapLevelBase } from '../seatSwap/SeatSwapLevelBase.ts';
import type scene from './Level-27890.scene.ts';

const PHOTO = 7;

/** A couple in matching clothes, each in the right half. */
export default class Level27890 extends SeatSwapLevelBase<typeof scene> {
  protected isBagOpen = false;

  /** What was in the bag can only be used with the telephone. */
  protected override get outcomes() {
    const outcomes = super.outcomes;
    const [phone, , both] = outcomes[PHOTO]!;
    return this.isBagOpen ? { ...outcomes, [PHOTO]: [phone, {}, both] as const } : outcomes;
  }

  /** There is a selfie stick in the bag, and only then the telephone can be pushed onto it. */
  protected override updateWall(): void {
    super.updateWall();
    this.isBagOpen = false;
    if (this.curStep !== PHOTO) return;
    this.hide('RSlideWall');
    this.show('doubleClickWall2');
  }

  protected override async openWall(handle: Node): Promise<void> {
    if (handle.name !== 'doubleClickWall2') return super.openWall(handle);
    handle.active = false;
    this.isBagOpen = true;
    fillCard(this.item(2), '自拍杆', this.named('zipaigan'));
    this.show('RSlideWall');
  }
  protected override wayToItem(item: 0 | 1 | 2): WayTo | undefined {
    const way = super.wayToItem(item);
    return way && this.isBagOpen ? { ...way, done: 1 } : way;
  }
}
