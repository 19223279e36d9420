import type { Point } from '../../../engine/geometry.ts';
import type scene from './Level-27450.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

/** At these steps the right thing is on the right. */
const IN_HIS_RIGHT = [2, 3, 7];

/** The boy offers two things at a time, one on each side. */
export default class Level27450 extends MakeOverLevelBase<typeof scene> {
  /** Each hand always has the same. */
  protected override deal(spots: Point[]): readonly Point[] {
    const inOrder = spots.toSorted((one, other) => one.x - other.x);
    return IN_HIS_RIGHT.includes(this.curStep) ? inOrder.reverse() : inOrder;
  }

  protected override async choose(name: string) {
    this.state = 'checkWin';
    await this.speak(this.named(name).parent!.x < 0 ? 'left' : 'right');
    await super.choose(name);
  }
}
