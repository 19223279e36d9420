import type { Node } from '../../../engine/node.ts';
import type { LineName, NodeName, Scene } from '../../common/scene.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import { WallMakeoverLevelBase } from '../../stagecraft/WallMakeoverLevelBase.ts';

/**
 * Panels with two things fly down to whoever stands below, and grow as they come. A thing is taken by who has got in
 * front of it when the panel lands.
 */
export abstract class FlyingPanelLevel<
  S extends Scene = Scene,
  Role extends NodeName<S> = 'nv' & NodeName<S>,
> extends WallMakeoverLevelBase<S, Role> {
  protected readonly places = ['s1', 's2'] as [NodeName<S>, NodeName<S>];
  protected readonly closing = { over: '10004', lost: '10002', won: '10003' } as Record<
    'over' | 'lost' | 'won',
    LineName<S>
  >;
  readonly flightSeconds: number = 4;
  override readonly _wallFarScale: number = 0.4;
  override readonly _wallMoveScale: number = 1.2;
  #isMoving: Fleeting = false;

  protected override approach(arrive: () => void): void {
    super.approach(arrive, this.flightSeconds);
  }

  protected override async takeSeat(seat: 1 | 2): Promise<void> {
    if (seat === this._roleSeat || this.#isMoving) return;
    this.#isMoving = true;
    await this.toSeat(seat);
    this.#isMoving = false;
    if (this.state === 'waitTouch') this._roleSeat = seat;
  }

  /** The third thing comes down in the middle, and nothing else can be chosen any more. */
  protected override async openWall(handle: Node): Promise<void> {
    await super.openWall(handle);
    if (!this._sureFire) return;
    this.state = 'checkWin';
    this.hurry();
    this.toSeat(0);
  }
}
