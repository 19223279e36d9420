import type { Node } from '../../../engine/node.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { SeatSwapLevelBase } from '../seatSwap/SeatSwapLevelBase.ts';
import type scene from './Level-30198.scene.ts';

const [KNOCK, SEAM] = ['doubleClickWall', ['LSlideWall', 'RSlideWall', 'LSlideWall2', 'glimmer']] as const;

/** Knocking at a wall twice finds a seam, and all that is on it can be torn in two. There is no other way with the last one. */
export default class Level30198 extends SeatSwapLevelBase<typeof scene> {
  protected override fillWall(...things: Parameters<SeatSwapLevelBase['fillWall']>): void {
    super.fillWall(...things);
    for (const name of SEAM) this.setShown(name, false);
    this.setShown(KNOCK, true);
    this.named(KNOCK).x = 0;
  }
  protected override async openWall(handle: Node): Promise<void> {
    if (handle.name !== KNOCK) return super.openWall(handle);
    handle.active = false;
    this.show(...SEAM);
  }
  protected override wayToItem(item: 0 | 1 | 2): WayTo | undefined {
    const way = super.wayToItem(item);
    return way && !this.named(KNOCK).active ? { ...way, done: 1 } : way;
  }
  /** A wall that needn't be opened doesn't say how. */
  protected override showOpening(...way: Parameters<SeatSwapLevelBase['showOpening']>): boolean {
    return this.mustOpen && super.showOpening(...way);
  }

  /** Only one of them gets the last thing. */
  protected override get speakers(): readonly (1 | 2)[] {
    if (this.mustOpen && !this._sureFire) return [this._roleSeat === 1 ? 2 : 1];
    return super.speakers;
  }
  protected override rightTalk(step: number): string {
    return this._sureFire ? '28' : super.rightTalk(step);
  }
}
