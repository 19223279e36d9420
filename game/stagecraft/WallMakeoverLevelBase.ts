import { tween } from '../../engine/tween.ts';
import { onClickEvent } from '../common/LevelUtil.ts';
import type { ActsOf, LineName, NodeName, Scene, SlotsOf } from '../common/scene.ts';
import { switches } from '../common/switches.ts';
import { WallLevelBase, type WallRow } from './WallLevelBase.ts';
import type { TipId } from './ZcTipHelper.ts';
import type { Change, WayTo } from './ZovivLevelBase.ts';

const REACTION_SECONDS = 0.8;
const DEED_SECONDS = 2;
/** What is counted before the first wall. */
const START = 20;

/** What stands on the wall of a step, and which of the three is right. */
export interface MakeoverRow extends WallRow {
  /** How the third thing comes out, in the words of the tip. */
  readonly operate?: string;
  readonly right: 0 | 1 | 2;
}

/**
 * Walls come one after the other. The player steps in front of one of the two things on it, or uncovers a third one
 * with a gesture; what the wall brings is then worn, however it looks.
 */
export abstract class WallMakeoverLevelBase<
  S extends Scene = Scene,
  Role extends NodeName<S> = 'nv' & NodeName<S>,
> extends WallLevelBase<S> {
  /** What the things of each step do to the role: the third one, the first and the second. */
  protected abstract readonly outcomes: {
    readonly [step: number]: { readonly [item in 0 | 1 | 2]?: Change<SlotsOf<S, Role>> };
  };
  /** Who is dressed. `role` may be something around them. */
  protected roleSpine = 'nv' as Role;
  protected override role: NodeName<S> = 'nv' as NodeName<S>;
  /** Where the walls come, and where the result is seen. */
  protected abstract readonly places: readonly [play: NodeName<S>, result: NodeName<S>];
  /** Said when all walls have come, and then to the result. */
  protected abstract readonly closing: Readonly<Record<'over' | 'lost' | 'won', LineName<S>>>;
  override curStep = 1;
  /** What the steps have brought so far, where the scene has a label for it. A right one brings more. */
  _curNum = START;
  readonly _tatolNum: number = 100;
  readonly rightAddValList: readonly number[] = [];
  readonly wrongAddVal: number = 5;

  /** Outside a browser no wall follows the first mistake: the end comes at once. */
  protected endsEarly: boolean = true;
  /** Who stands still gets the wrong thing all the same, and this one where neither of the two is right. */
  protected stillGets: 1 | 2 | undefined;
  /** When a puff surrounds whoever has changed. */
  protected puffs: 'always' | 'whenTaken' | 'never' = 'always';

  /** Under the dark cover between the maps. */
  protected abstract showResult(): void;
  /** The clean play's last scene, before its line. */
  protected celebrate(): void | Promise<void> {}

  protected async startGame(): Promise<void> {
    if (!this.table.isSilent) this.playLevelSound('bgm', true);
    this.setNum();
    await this.opening();
    this.updateWall();
    this.showGuideAnimAction();
  }

  protected opening(): Promise<void> {
    return this.speak('10001' as LineName<S>);
  }

  /** Only a swipe takes a seat. Whoever taps one of the two things sees how to get there, or that there is more behind them. */
  protected override initAllEvent(): void {
    super.initAllEvent();
    for (const item of [1, 2] as const) {
      onClickEvent(this.item(item), () => {
        if (this.state !== 'waitTouch') return;
        this.answered();
        this.stopGuideAnimAction();
        const way = this.wayToItem(item);
        if (!this.showOpening() && way) this.guide(way);
      });
    }
  }

  // ---- the wall ----------------------------------------------------------------------------------

  protected get wallRow(): MakeoverRow {
    return this.getLevelData<MakeoverRow>(this.curStep);
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    return Number(step) === this.curStep ? this.wayToItem(this.wallRow.right) : undefined;
  }

  protected updateWall(): void {
    this.fillWallFrom(this.wallRow);
    this.state = 'waitTouch';
    this.tell(`hint_${this.curStep}`);
    this.approach(() => this.checkWin());
  }

  // ---- the arrival -------------------------------------------------------------------------------

  /** What the wall brings: a thing, or nothing for who stood in the middle. */
  protected taken(): 0 | 1 | 2 | undefined {
    if (this._sureFire) return 0;
    if (this._roleSeat !== 0) return this.thingAt(this._roleSeat);
    const { right } = this.wallRow;
    return this.stillGets && (right === 0 ? this.stillGets : right === 1 ? 2 : 1);
  }

  protected async checkWin(): Promise<void> {
    this.state = 'checkWin';
    tween(this.named('wall')).to(0.3, { opacity: 0 }).set({ active: false }).start();
    const [step, taken] = [this.curStep, this.taken()];
    const hasChosen = this._sureFire || this._roleSeat !== 0;
    const isRight = taken === this.wallRow.right;
    this.saveDeed();
    if (!isRight) this.wrong(step);
    this.verdict(isRight, this.at(this.role));
    this.named('shengji').x = this.at(this.role).x;
    if (this.puffs === 'always' || (this.puffs === 'whenTaken' && hasChosen)) this.upgradeAnim();
    this.wear(step, taken);
    this.updateNum(step, isRight);
    this._roleSeat = 0;
    this._sureFire = false;
    await this.receive(step, taken, isRight);
    await this.wait(0.3);
    await this.toSeat(0);
    if (isRight) this.tipsDelete(step);
    await this.wait(1);
    await this.finishCurStep();
  }

  /** Whoever takes all that is right has a hundred in the end. */
  protected updateNum(step: number, isRight: boolean): void {
    const gain = this.rightAddValList[step - 1] ?? Math.ceil((this._tatolNum - START) / this.rows.length);
    const value = isRight ? gain : this.wrongAddVal;
    this._curNum = Math.min(this._tatolNum, this._curNum + value);
    this.setNum();
  }
  protected setNum(): void {
    this.setText('blockNum', `${this._curNum}/${this._tatolNum}`);
  }

  protected wear(step: number, taken: 0 | 1 | 2 | undefined): void {
    const change = taken === undefined ? undefined : this.outcomes[step]?.[taken];
    if (change) this.change(this.roleSpine, change);
  }

  /** Somebody says a line to it, "3_1" or "nothing", and the role does "at_3_1", or is glad or not: "gaoxing" or "jingya". */
  protected async receive(step: number, taken: 0 | 1 | 2 | undefined, isRight: boolean): Promise<void> {
    const act = (name: string) => this.playAnimation(this.roleSpine, name as ActsOf<S, Role>);
    const line = taken === undefined ? 'nothing' : `${step}_${taken}`;
    this.tell(line);
    const hasDeed = this.figure(this.roleSpine).animations.includes(`at_${line}`);
    if (!hasDeed) act(isRight ? 'gaoxing' : 'jingya');
    await this.wait(hasDeed ? DEED_SECONDS : REACTION_SECONDS);
    act('animation');
  }

  protected override async finishCurStep(): Promise<void> {
    this.curStep++;
    const isCutShort = this.isLostInTheEnd && this.endsEarly && !switches.isBrowser;
    const isOver = this.curStep > this.rows.length || isCutShort;
    if (!isOver) return this.updateWall();
    await this.finish();
  }

  // ---- the result --------------------------------------------------------------------------------

  /** All walls have come, and one sees what has become of it. */
  protected async goToResult(): Promise<void> {
    await this.speak(this.closing.over);
    await this.cut(...this.places, () => this.showResult());
  }

  protected override async winAnim(): Promise<void> {
    await this.goToResult();
    await this.celebrate();
    await this.speak(this.closing.won);
    return this.win(0.5);
  }

  protected override async loseAnim(): Promise<void> {
    await this.goToResult();
    await this.speak(this.closing.lost);
    await this.wait(0.5);
  }

  protected override resume(): void {
    super.resume();
    this._roleSeat = 0;
    this.at(this.role).position = this.homeOf(this.at(this.role));
    this.setNum();
    this.updateWall();
  }
}
