import type { Node } from '../../../engine/node.ts';
import type { CardRow } from '../../stagecraft/TimedListLevelBase.ts';
import type scene from './Level-25782.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

const END = { x: 120, y: -380 };

/** After each trial the four walk on. */
export default class Level25782 extends PlacingLevelBase<typeof scene> {
  override isRandomList = true;

  protected override fill(slot: Node, row: CardRow): void {
    super.fill(slot, row);
    this.glide('team', { x: slot.x - 92, y: slot.y - 40 }, 0.8);
  }

  protected override async ending(): Promise<void> {
    await this.glide('team', END, 1.2);
    await super.ending();
  }
}
