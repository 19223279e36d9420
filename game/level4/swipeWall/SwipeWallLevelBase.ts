import type { Node } from '../../../engine/node.ts';
import { type Tween, tween } from '../../../engine/tween.ts';
import type { Change } from '../../common/StoryLevel.ts';
import type { LineName, NodeName, Scene, SlotsOf } from '../../common/scene.ts';
import { switches } from '../../common/switches.ts';
import { type Opening, WallLevelBase } from '../../common/WallLevelBase.ts';

/** What stands on the wall of a step, and which of the three is right. */
export interface WallRow {
  readonly id: string;
  readonly name1: string;
  readonly icon1: string;
  readonly name2: string;
  readonly icon2: string;
  readonly name3?: string;
  readonly icon3?: string;
  /** How the third thing comes out, for the code and in the words of the tip. */
  readonly opening?: Opening;
  readonly operate?: string;
  readonly right: 0 | 1 | 2;
}

/** Units a second for each point of `_wallMoveSpeed`. */
const PACE = 30;
/** Whoever has chosen need not wait. */
const HURRY = 2.5;

/**
 * Walls come one after the other. The player steps in front of one of the two things on it, or uncovers a third one
 * with a gesture; what the wall brings is then worn, however it looks.
 */
export abstract class SwipeWallLevelBase<
  S extends Scene = Scene,
  Role extends NodeName<S> = 'nv' & NodeName<S>,
> extends WallLevelBase<S> {
  /** What the things of each step do to the role: the third one, the first and the second. */
  protected abstract readonly outcomes: {
    readonly [step: number]: { readonly [item in 0 | 1 | 2]?: Change<SlotsOf<S, Role>> };
  };
  /** Who is dressed. `role` may be something around them. */
  protected readonly roleSpine = 'nv' as Role;
  protected override readonly role: NodeName<S> = 'nv' as NodeName<S>;
  override _curStep = 1;
  readonly _wallMoveSpeed: number = 2;
  readonly _wallMoveScale: number = 1.2;
  #coming: Tween<Node> | undefined;

  /** Under the dark cover between the maps. */
  protected abstract showResult(): void;
  /** The clean play's last scene, before its line. */
  protected celebrate(): void | Promise<void> {}

  protected async startGame(): Promise<void> {
    this.playLevelSound('bgm', true);
    await this.speak('10001' as LineName<S>);
    this.updateWall();
    this.showGuideAnimAction();
  }

  // ---- the wall ----------------------------------------------------------------------------------

  protected get row(): WallRow {
    return this.getLevelData<WallRow>(this._curStep);
  }

  protected updateWall(): void {
    const { name1, icon1, name2, icon2, name3, icon3, opening } = this.row;
    this.fillWall(
      { name: name1, icon: icon1 },
      { name: name2, icon: icon2 },
      icon3 ? { name: name3, icon: icon3 } : undefined,
      opening,
    );
    this.state = 'waitTouch';
    this.approach();
  }

  /** Comes down to the role and grows on the way. */
  protected approach(): void {
    const wall = this.named('wall');
    const { y } = this.at('wallEnd' as NodeName<S>);
    const seconds = (wall.y - y) / (this._wallMoveSpeed * PACE);
    this.#coming = tween(wall)
      .to(seconds, { y, scaleX: this._wallMoveScale, scaleY: this._wallMoveScale })
      .call(() => this.checkWin())
      .start();
  }
  protected hurry(): void {
    this.#coming!.speed = HURRY;
  }

  protected override takeSeat(seat: 1 | 2): void {
    super.takeSeat(seat);
    this.hurry();
  }

  protected override async openWall(handle: Node): Promise<void> {
    await super.openWall(handle);
    if (this._sureFire) this.hurry();
  }

  // ---- the arrival -------------------------------------------------------------------------------

  /** What the wall brings: a thing, or nothing for who stood in the middle. */
  protected taken(): 0 | 1 | 2 | undefined {
    if (this._sureFire) return 0;
    return this._roleSeat === 0 ? undefined : this.standing(this._roleSeat);
  }

  protected async checkWin(): Promise<void> {
    this.state = 'checkWin';
    tween(this.named('wall')).to(0.3, { opacity: 0 }).set({ active: false }).start();
    const [step, taken] = [this._curStep, this.taken()];
    const isRight = taken === this.row.right;
    if (!isRight) this.operationError(step);
    this.named('shengji').x = this.at(this.role).x;
    this.upgradeAnim();
    this.wear(step, taken);
    this._roleSeat = 0;
    this._sureFire = false;
    await this.react(step, taken, isRight);
    await this.wait(0.3);
    await this.toSeat(0);
    if (isRight) this.tipsDelete(step);
    await this.wait(1);
    this.finishCurStep();
  }

  protected wear(step: number, taken: 0 | 1 | 2 | undefined): void {
    const change = taken === undefined ? undefined : this.outcomes[step]?.[taken];
    if (change) this.change(this.roleSpine, change);
  }

  /** What somebody says to it. */
  protected react(_step: number, _taken: 0 | 1 | 2 | undefined, _isRight: boolean): void | Promise<void> {}

  protected override async finishCurStep(): Promise<void> {
    this._curStep++;
    const isOver = this._curStep > this.Config.length || (this._isFault && !switches.isBrowser);
    if (!isOver) return this.updateWall();
    await this.ending();
  }

  // ---- the result --------------------------------------------------------------------------------

  protected override async ending(): Promise<void> {
    await this.speak('10002' as LineName<S>);
    await this.map1To2();
  }

  protected async map1To2(): Promise<void> {
    await this.changeScene(() => {
      this.named('map1').active = false;
      this.named('map2').active = true;
      this.showResult();
    });
    if (!this._isFault) await this.celebrate();
    await this.speak((this._isFault ? '10003' : '10004') as LineName<S>);
    if (!this._isFault) return this.win(0.5);
    await this.wait(1.5);
    this.loseWithRevive();
  }

  protected override undoData(): void {
    super.undoData();
    this._roleSeat = 0;
    this.at(this.role).position = this.homeOf(this.at(this.role));
    this.updateWall();
  }
}
