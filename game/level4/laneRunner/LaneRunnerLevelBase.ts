import type { LineName, NodeName, Scene, SlotsOf } from '../../common/scene.ts';
import { WallMakeoverLevelBase } from '../../stagecraft/WallMakeoverLevelBase.ts';
import type { Change } from '../../stagecraft/ZovivLevelBase.ts';

/** The names on a wall are read before it sets off. */
const READING_SECONDS = 1;
const APPROACH_SECONDS = 3;
const SLOW = 0.5;
/** A wall that nobody has answered stops when it has come so far. */
const LAST_CALL_SECONDS = 3.2;

/**
 * Somebody runs along a road without an end while walls come at him. Each step counts, a right one more, and the last one
 * is followed by a catch or an escape.
 *
 * The scene tells what the walls bring. Lines are "begin", on a page of its own where it has one, "start" once somebody runs,
 * "end", then "won" or "lost", each with "_2" and "_3" where there is more to say, and people do "at_won" with a line.
 */
export class LaneRunnerLevelBase<
  S extends Scene = Scene,
  Role extends NodeName<S> = 'mainRole' & NodeName<S>,
> extends WallMakeoverLevelBase<S, Role> {
  protected override readonly role = 'role' as NodeName<S>;
  protected override readonly roleSpine = 'mainRole' as Role;
  protected readonly places = ['map1', 'map2'] as [NodeName<S>, NodeName<S>];
  protected readonly closing = { over: 'end', lost: 'lost', won: 'won' } as Record<
    'over' | 'lost' | 'won',
    LineName<S>
  >;
  protected readonly outcomes: {
    readonly [step: number]: { readonly [item in 0 | 1 | 2]?: Change<SlotsOf<S, Role>> };
  } = {};
  protected override readonly follows = { talk: 'role' as NodeName<S> } as {
    readonly [bubble in NodeName<S>]?: NodeName<S>;
  };
  protected override endsEarly = false;
  protected override puffs = 'whenTaken' as const;
  override readonly _randomItem: boolean = true;
  override readonly _wallFarScale: number = 0.6;
  /** The road under the runner, in units a second, and after how many it looks the same again. */
  readonly _bgSpeed: number = 1000;
  readonly _movingRange: number = -1050;
  moveFlag = false;
  _isSlow = false;

  protected override async opening(): Promise<void> {
    await this.ready();
    this.moveFlag = true;
    await this.tell('start', 'start2');
  }
  /** Before anybody runs. */
  protected async ready(): Promise<void> {
    await this.tell('begin', 'begin_2', 'begin_3');
    if (this.dict.has('page_begin')) await this.changeScene(() => this.setShown('page_begin', false));
    this.playAnimation(this.roleSpine, 'animation' as never);
  }

  override isQuestion(line: string): boolean {
    return line.startsWith('hint_');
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
    if (this.stillGets) return;
    // To stay in the middle is never right, so there is time to read.
    const [step, answer] = [this.curStep, this.nextTouch()];
    this.after(LAST_CALL_SECONDS, () => {
      if (step === this.curStep && this._roleSeat === 0 && !this._sureFire) this.holdWall(answer);
    });
  }

  /** The host's offer to whoever finds it too fast. It lasts for the rest of the play. */
  func_slowDown(): void {
    this._isSlow = true;
    this.hurry(SLOW);
  }

  protected override wear(step: number, taken: 0 | 1 | 2 | undefined): void {
    this.setShown('msg', false);
    const look = (this.table.looks as Readonly<Record<string, Change>> | undefined)?.[`${step}_${taken}`];
    if (look) this.change(this.roleSpine, look as Change<SlotsOf<S, Role>>);
    else super.wear(step, taken);
  }

  // ---- the end -----------------------------------------------------------------------------------

  protected showResult(): void {
    this.moveFlag = false;
    this.copyLook(this.roleSpine, 'jiesuan' as NodeName<S>);
  }

  protected override async winAnim(): Promise<void> {
    await this.goToResult();
    await this.celebrate();
    await this.tell('won', 'won_2', 'won_3', 'won_4');
    return this.win(0.5);
  }
  protected override async loseAnim(): Promise<void> {
    await this.goToResult();
    await this.tell('lost', 'lost_2', 'lost_3', 'lost_4');
  }
}
