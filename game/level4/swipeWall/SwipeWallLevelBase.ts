import type { Node } from '../../../engine/node.ts';
import type { LineName, NodeName, Scene } from '../../common/scene.ts';
import { WallMakeoverLevelBase } from '../../stagecraft/WallMakeoverLevelBase.ts';

/** After a revive, before the wall comes on. */
const BREATH_SECONDS = 1.5;

/** Walls that hurry as soon as the player has chosen. */
export abstract class SwipeWallLevelBase<
  S extends Scene = Scene,
  Role extends NodeName<S> = 'nv' & NodeName<S>,
> extends WallMakeoverLevelBase<S, Role> {
  protected readonly places = ['map1', 'map2'] as [NodeName<S>, NodeName<S>];
  protected readonly closing = { over: '10002', lost: '10003', won: '10004' } as Record<
    'over' | 'lost' | 'won',
    LineName<S>
  >;
  protected ready = this.firstTouch;

  protected override updateWall(): void {
    super.updateWall();
    this.holdWall(this.ready);
  }

  protected override resume(): void {
    this.ready = this.wait(BREATH_SECONDS);
    super.resume();
  }

  protected override takeSeat(seat: 1 | 2): void {
    super.takeSeat(seat);
    this.hurryOnceSeen();
  }

  protected override async openWall(handle: Node): Promise<void> {
    await super.openWall(handle);
    if (this._sureFire) this.hurry();
  }
}
