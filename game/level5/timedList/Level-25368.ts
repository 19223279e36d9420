import type scene from './Level-25368.scene.ts';
import { ListPictureLevelBase } from './ListPictureLevelBase.ts';

const BEHIND_THE_TASK = 400;

/** The sun may be hung as high as one likes. */
export default class Level25368 extends ListPictureLevelBase<typeof scene> {
  protected override initUI(): void {
    super.initUI();
    const seat = this.named('seat');
    seat.height += BEHIND_THE_TASK;
    seat.y += BEHIND_THE_TASK / 2;
  }
}
