import type scene from './Level-30924.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

const PEOPLE = 8;

/** Whoever stands in front when it is lost ends up in the furnace. */
export default class Level30924 extends VisitorLevelBase<typeof scene> {
  protected override loseAnim(): Promise<void> {
    const first = PEOPLE + 1 - this.queue.length;
    for (let i = 1; i <= PEOPLE; i++) this.setShown(`caught_${i}`, i === first);
    return super.loseAnim();
  }
}
