import type { LineName, NodeName, Scene } from '../../common/scene.ts';
import { WallMakeoverLevelBase } from '../../stagecraft/WallMakeoverLevelBase.ts';

/** The names on a wall are read before it sets off. */
const READING_SECONDS = 1;
const APPROACH_SECONDS = 3;
const SLOW = 0.5;

/**
 * Somebody runs along a road without an end while walls come at him. Each step counts, a right one more, and the last one
 * is followed by a catch or an escape.
 */
export abstract class LaneRunnerLevelBase<
  S extends Scene = Scene,
  Role extends NodeName<S> = 'mainRole' & NodeName<S>,
> extends WallMakeoverLevelBase<S, Role> {
  protected override readonly role = 'role' as NodeName<S>;
  protected override readonly roleSpine = 'mainRole' as Role;
  protected readonly places = ['map1', 'map2'] as [NodeName<S>, NodeName<S>];
  protected readonly closing = { over: 'end', lost: 'fail', won: 'win' } as Record<
    'over' | 'lost' | 'won',
    LineName<S>
  >;
  protected override puffs = 'whenTaken' as const;
  override readonly _randomItem: boolean = true;
  override readonly _wallFarScale: number = 0.6;
  /** The road under the runner, in units a second, and after how many it looks the same again. */
  readonly _bgSpeed: number = 1000;
  readonly _movingRange: number = -1050;
  moveFlag = false;
  _isSlow = false;

  protected override async opening(): Promise<void> {
    this.moveFlag = true;
    await this.tell('start', 'start2');
  }

  // ---- the road ----------------------------------------------------------------------------------

  override onLevelUpdate(seconds: number): void {
    super.onLevelUpdate(seconds);
    if (this.moveFlag) this.moveBg(seconds);
  }

  protected moveBg(seconds: number): void {
    const [one, other] = [this.named('bg1'), this.named('bg2')];
    for (const tile of [one, other]) tile.y -= this._bgSpeed * seconds;
    if (one.y <= this._movingRange) one.y = other.y - this._movingRange;
    if (other.y <= this._movingRange) other.y = one.y - this._movingRange;
  }

  // ---- the walls ---------------------------------------------------------------------------------

  protected override approach(arrive: () => void): void {
    this.after(READING_SECONDS, () => {
      super.approach(arrive, APPROACH_SECONDS);
      if (this._isSlow) this.hurry(SLOW);
    });
  }

  /** The host's offer to whoever finds it too fast. It lasts for the rest of the play. */
  func_slowDown(): void {
    this._isSlow = true;
    this.hurry(SLOW);
  }
}
