import type { Point } from '../../engine/geometry.ts';
import { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import type { Touch } from '../../engine/touch.ts';
import { tween } from '../../engine/tween.ts';
import { onClickEvent } from '../common/LevelUtil.ts';
import type { ActsOf, NodeName, Scene, SlotsOf } from '../common/scene.ts';
import { switches } from '../common/switches.ts';
import { TAP_REACH } from './gestures.ts';
import { SHOW_SECONDS, WallLevelBase, type WallRow, type WallTable } from './WallLevelBase.ts';
import type { TipId } from './ZcTipHelper.ts';
import type { Change, WayTo } from './ZovivLevelBase.ts';

const REACTION_SECONDS = 0.8;
const DEED_SECONDS = 2;
/** The count before the first wall. */
const START = 20;
/** The names on a wall are read before it sets off. */
const READING_SECONDS = 1;
const APPROACH_SECONDS = 3;
/** A wall that nobody has answered stops when it has come so far. */
const LAST_CALL_SECONDS = 3.2;
/** The first panel waits no longer for a player who still reads. */
const GRACE_SECONDS = 4;

/** The things on the wall of a step, and which of the three is right. */
export interface MakeoverRow extends WallRow {
  readonly right: 0 | 1 | 2;
}

/** The parts of each thing that are seen once it is worn, by its step and its place: "3_1". */
export type Looks = Readonly<Record<string, Change>>;

/** The rules of a level whose walls dress somebody, where they are not as usual. */
export interface MakeoverRules extends Pick<WallTable, 'lostWith'> {
  /** The one who is dressed, and those who look the same elsewhere. */
  readonly who?: string;
  readonly copies?: readonly string[];
  /** The thing that goes to the seats, where that is more than the one who is dressed. */
  readonly seat?: string;
  /** The first thing of a wall may stand on either side. */
  readonly shuffles?: boolean;
  /** Written on the dark before the result. */
  readonly caption?: string;
  /** A loss is told in the place of the walls, and not in that of the result. */
  readonly isLostHere?: true;
  /** A role that stands in the middle gets the wrong thing all the same; where both are wrong, this one. */
  readonly still?: 1 | 2;
  /** When a puff surrounds the role: only if the player has chosen, or never. Otherwise it always comes. */
  readonly puffs?: 'whenTaken' | 'never';
  /** The first wall waits for whoever still reads, and any wall while a hand shows how it opens. */
  readonly waits?: true;
}
export interface MakeoverTable extends WallTable, MakeoverRules {
  readonly levelConfig: readonly MakeoverRow[];
  readonly looks?: Looks;
  /** The names of bodies, by the slots that show them: clothes are there for each of them. */
  readonly bodies?: Readonly<Record<string, string>>;
}

/**
 * Walls come one after the other. The player steps in front of one of the two things on it, or uncovers a third one
 * with a gesture; what the wall brings is then worn, however it looks. Mistakes show in the end. The scene tells what the
 * walls bring, and a question "hint_3" stays until its wall has come.
 *
 * With `flightSeconds` it is a panel that flies on, whatever the player does; with `runs` a road passes beneath whoever takes
 * the things. Bystanders do "at_right" or "at_wrong" when a wall lands.
 *
 * The lines are "begin" before anybody runs, "start", "over" when all walls have come, in the other place "meet", then
 * "won" or "lost", each with "_2" and "_3" where there is more to say. "begin" and "start" may be said on a page of their
 * own, "page_start"; what follows it is "there". What a step left in "after_3_1" is seen as "end_3_1" in the end, and
 * "other_3_1" if it did not.
 */
export class SwipeWallLevelBase<
  S extends Scene = Scene,
  Role extends NodeName<S> = 'nv' & NodeName<S>,
> extends WallLevelBase<S> {
  declare protected readonly table: MakeoverTable;
  /** How the things of a step change the role, where the scene doesn't tell: 0 is the third one. */
  protected readonly outcomes: {
    readonly [step: number]: { readonly [item in 0 | 1 | 2]?: Change<SlotsOf<S, Role>> };
  } = {};
  /** The one who is dressed. `role` may be something around them. */
  protected get roleSpine(): Role {
    return (this.table.who ?? 'nv') as Role;
  }
  /** Where the walls come, and where the result is seen. */
  protected readonly places: readonly [play: string, result: string] = ['map1', 'map2'];
  override curStep = 1;
  /** The sum that the steps have brought so far, where the scene has a label for it. A right one brings more. */
  _curNum = START;
  readonly _tatolNum: number = 100;
  readonly rightAddValList: readonly number[] = [];
  readonly wrongAddVal: number = 5;

  /** Outside a browser no wall follows the first mistake: the end comes at once. */
  endsEarly: boolean = true;

  /** The seconds that a panel flies, whatever the player does. Walls have none. */
  readonly flightSeconds?: number;
  /** A panel that lands while the role is still on the way finds it at its new side, and not in the middle. */
  readonly takesOnTheWay: boolean = false;
  /** The role runs. */
  readonly runs: boolean = false;
  /** The speed of the road under the runner, in units a second, and the distance after which it looks the same again. */
  readonly _bgSpeed: number = 1000;
  readonly _movingRange: number = -1050;
  /** The road moves now. */
  moveFlag = false;
  protected override readonly slowPace = 0.5;
  /** How far from the role's feet the mark stands: it must not cover what the role has just put on. */
  protected readonly markOff: Point = { x: 150, y: 30 };
  /** The name of the body that the role has now, in levels whose walls bring another one. */
  _build = '';
  /** The seat of the last swipe. A role that is still on its way goes there next. */
  #wanted: 1 | 2 = 1;

  protected async startGame(): Promise<void> {
    this.setNum();
    await this.opening();
    this.updateWall();
    this.showGuideAnimAction();
  }

  /** Says the lines "start". Where they have a page of their own, the lines "there" follow when it has gone. */
  protected async opening(): Promise<void> {
    await this.ready();
    this.moveFlag = this.runs;
    await this.tell('start', 'start_2', 'start_3', 'start_4');
    if (!this.dict.has('page_start')) return;
    await this.changeScene(() => this.setShown('page_start', false));
    await this.tell('there', 'there_2', 'there_3');
  }
  /** Says the lines "begin", before anybody runs. */
  protected async ready(): Promise<void> {
    await this.tell('begin', 'begin_2', 'begin_3');
    if (this.dict.has('page_begin')) await this.changeScene(() => this.setShown('page_begin', false));
    if (this.runs) this.playAnimation(this.roleSpine, 'animation' as ActsOf<S, Role>);
  }

  override isQuestion(line: string): boolean {
    return line.startsWith('hint_');
  }

  /**
   * Only a swipe takes a seat, also one across the wall, which covers the role when it is near. Whoever taps one of the two things
   * sees how to get there, or that there is more behind them.
   */
  protected override initAllEvent(): void {
    this.role = (this.table.seat ?? this.roleSpine) as NodeName<S>;
    this._randomItem = this.table.shuffles === true;
    super.initAllEvent();
    for (const item of [1, 2] as const) {
      const touched = ({ at, startAt }: Touch) => {
        if (this.state !== 'waitTouch') return;
        this.answered();
        this.stopGuideAnimAction();
        if (this.showOpening()) return;
        const [x, y] = [at.x - startAt.x, at.y - startAt.y];
        const isSwipe = this.axis === 'x' && Math.abs(x) > Math.max(TAP_REACH, Math.abs(y));
        if (isSwipe) this.swipeRole(x < 0 ? 1 : 2);
        else this.tapped(item);
      };
      onClickEvent(this.item(item), touched, true);
      this.item(item).on('touchCancel', (touch: Touch) => touch.lifted && touched(touch), this); // carried to somebody
    }
  }
  protected tapped(item: 1 | 2): void {
    const way = this.wayToItem(item);
    if (!way) return;
    this.guide(way);
    if (this.table.waits) this.holdWall(this.wait(SHOW_SECONDS));
    else if (this.runs && this._roleSeat === 0) this.holdWall(this.nextTouch()); // he has chosen, and only has to go there
  }

  /** Moves the road. */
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

  // ---- the wall ----------------------------------------------------------------------------------

  protected get wallRow(): MakeoverRow {
    return this.getLevelData(this.table.levelConfig, this.curStep);
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const isComing = Number(step) === this.curStep && this.passed < this.curStep;
    return isComing ? this.wayToItem(this.wallRow.right) : undefined;
  }

  protected updateWall(): void {
    this.fillWallFrom(this.wallRow);
    this.state = 'waitTouch';
    this.tell(`hint_${this.curStep}`);
    this.approach(() => this.checkWin());
  }

  protected override approach(arrive: () => void): void {
    if (this.runs) this.#approachRunner(arrive);
    else super.approach(arrive, this.flightSeconds);
    if (this.table.waits && this.curStep === 1)
      this.holdWall(Promise.race([this.nextTouch(), this.wait(GRACE_SECONDS)]));
  }
  #approachRunner(arrive: () => void): void {
    this.after(READING_SECONDS, () => super.approach(arrive, APPROACH_SECONDS));
    if (this.table.still) return;
    // To stay in the middle is never right, so there is time to read.
    const step = this.curStep;
    this.after(LAST_CALL_SECONDS, () => {
      if (step === this.curStep && this._roleSeat === 0 && !this._sureFire) this.holdWall(this.nextTouch());
    });
  }

  func_slowDown(): void {
    this.slowDown();
  }

  /** A panel flies on, unless the level says that it `waits`. */
  protected override holdWall(ready: Promise<void>): void {
    if (this.flightSeconds === undefined || this.table.waits) super.holdWall(ready);
  }

  protected override takeSeat(seat: 1 | 2): void | Promise<void> {
    return this.flightSeconds === undefined ? super.takeSeat(seat) : this.#goToSeat(seat);
  }
  async #goToSeat(seat: 1 | 2): Promise<void> {
    this.#wanted = seat;
    if (seat === this._roleSeat || this.ongoing.has('moves')) return;
    this.ongoing.add('moves');
    if (this.takesOnTheWay) this._roleSeat = seat;
    await this.toSeat(seat);
    this.ongoing.delete('moves');
    if (this.state !== 'waitTouch') return;
    this._roleSeat = seat;
    this.#goToSeat(this.#wanted);
  }

  /** The third thing of a panel comes down in the middle, and nothing else can be chosen any more. */
  protected override async openWall(handle: Node): Promise<void> {
    await super.openWall(handle);
    if (!this._sureFire || this.flightSeconds === undefined) return;
    this.state = 'checkWin';
    this.toSeat(0);
  }

  // ---- the arrival -------------------------------------------------------------------------------

  /** The thing that the wall brings, or nothing for a role in the middle, or where it was slid away by itself. */
  protected taken(): 0 | 1 | 2 | undefined {
    if (this._sureFire) return 0;
    if (this._roleSeat !== 0) {
      const thing = this.thingAt(this._roleSeat);
      return thing && this.isPushed(thing) ? undefined : thing;
    }
    const [{ right }, { still }] = [this.wallRow, this.table];
    return still && (right === 0 ? still : right === 1 ? 2 : 1);
  }

  /** The wall has arrived: what it brings to the role is judged. */
  protected override async checkWin(): Promise<void> {
    this.state = 'checkWin';
    tween(this.named('wall')).to(0.3, { opacity: 0 }).set({ active: false }).start();
    const [step, taken] = [this.curStep, this.taken()];
    const hasChosen = this._sureFire || this._roleSeat !== 0;
    const isRight = taken === this.wallRow.right;
    this.saveDeed();
    this.passed = step;
    this.got.push(`${step}_${taken}`);
    if (!isRight) this.got.push(`${step}`);
    if (!isRight) this.wrong(step);
    this.verdict(isRight, this.at(this.role));
    this.named('shengji').x = this.at(this.role).x;
    const { puffs } = this.table;
    if (!puffs || (puffs === 'whenTaken' && hasChosen)) this.upgradeAnim();
    this.wear(step, taken);
    this.updateNum(step, isRight);
    this._roleSeat = 0;
    this._sureFire = false;
    if (isRight) this.tipsDelete(step);
    await this.receive(step, taken, isRight);
    await this.wait(0.3);
    await this.toSeat(0);
    await this.wait(1);
    await this.finishCurStep();
  }

  /** Adds up to a hundred when every choice is right. */
  protected updateNum(step: number, isRight: boolean): void {
    const gain = this.rightAddValList[step - 1] ?? Math.ceil((this._tatolNum - START) / this.rows.length);
    const value = isRight ? gain : this.wrongAddVal;
    this._curNum = Math.min(this._tatolNum, this._curNum + value);
    this.setNum();
  }
  protected setNum(): void {
    this.setText('blockNum', `${this._curNum}/${this._tatolNum}`);
  }

  /** The mark stands beside the role, on the side where there is more room. */
  protected override mark(isRight: boolean, at = this.at(this.role)): void {
    const { x, y } = at.worldPosition;
    const spot = this.node.add(new Node('mark'));
    spot.worldPosition = { x: x + (this._roleSeat === 2 ? -this.markOff.x : this.markOff.x), y: y + this.markOff.y };
    super.mark(isRight, spot);
    spot.destroy();
  }

  protected wear(step: number, taken: 0 | 1 | 2 | undefined): void {
    this.setShown(this.table.lines?.[`hint_${step}`]?.by ?? 'msg', false);
    const own = taken === undefined ? undefined : this.outcomes[step]?.[taken];
    this.change(this.roleSpine, own ?? this.#fitted(this.lookOf(`${step}_${taken}`)));
  }
  protected lookOf(thing: string): Change<SlotsOf<S, Role>> {
    return (this.table.looks?.[thing] ?? {}) as Change<SlotsOf<S, Role>>;
  }

  /** Clothes are drawn for each body. Takes those that fit the role, and changes what it wears already if its body changes. */
  #fitted({ shows = [], hides = [] }: Change): Change<SlotsOf<S, Role>> {
    const { bodies = {} } = this.table;
    const before = this._build || Object.values(bodies)[0];
    this._build = shows.map(slot => bodies[slot]).find(Boolean) ?? before ?? '';
    const figure = this.figure(this.roleSpine);
    const cut = (slots: readonly string[], build = '') =>
      slots.map(slot => (figure.slots.includes(`${slot}_${build}`) ? `${slot}_${build}` : slot) as SlotsOf<S, Role>);
    const isWorn = (slot: string) => slot.endsWith(`_${before}`) && figure.shownAlpha(slot) > 0;
    const worn =
      before === this._build ? [] : figure.slots.filter(isWorn).map(slot => slot.slice(0, -`_${before}`.length));
    const kept = worn.filter(slot => !hides.includes(slot));
    return { shows: cut([...kept, ...shows], this._build), hides: cut([...hides, ...worn], before) };
  }

  protected async receive(step: number, taken: 0 | 1 | 2 | undefined, isRight: boolean): Promise<void> {
    const act = isRight ? 'at_right' : 'at_wrong';
    const figures = [...this.dict.values()].flatMap(node => (node.live && node.get(Skeleton)) || []);
    const bystanders = figures.filter(figure => figure.animations.includes(act));
    for (const figure of bystanders) figure.play(act);
    await this.#answer(step, taken, isRight);
    for (const figure of bystanders) if (figure.current?.name === act) figure.play('animation');
    if (!isRight) await this.tellSpoilt();
    await this.tell(`next_${step}`, `next_${step}_2`, `next_${step}_3`);
  }
  /**
   * Says the line about what was taken, "3_1" or "nothing". The role plays "at_3_1", or is glad or not: "gaoxing" or "jingya".
   */
  async #answer(step: number, taken: 0 | 1 | 2 | undefined, isRight: boolean): Promise<void> {
    const act = (name: string) => this.playAnimation(this.roleSpine, name as ActsOf<S, Role>);
    const line = taken === undefined ? 'nothing' : `${step}_${taken}`;
    this.tell(line);
    const hasDeed = this.figure(this.roleSpine).animations.includes(`at_${line}`);
    if (!hasDeed) act(isRight ? 'gaoxing' : 'jingya');
    await this.wait(hasDeed ? DEED_SECONDS : REACTION_SECONDS);
    act('animation');
  }

  /** The last wall has been passed, or a mistake has ended the play early. */
  get #isThrough(): boolean {
    const isCutShort = this.isLostInTheEnd && this.endsEarly && !switches.isBrowser;
    return this.passed === this.rows.length || isCutShort;
  }
  protected override get isComplete(): boolean {
    return this.#isThrough;
  }
  protected override async finishCurStep(): Promise<void> {
    this.curStep++;
    if (this.#isThrough) await this.finish();
    else this.updateWall();
  }

  // ---- the result --------------------------------------------------------------------------------

  /** Shows what has become of it all, under the dark cover between the maps. */
  protected showResult(): void {
    for (const node of this.named('game').all()) {
      const [, when, thing] = /^(end|other)(_.+)/.exec(node.name) ?? [];
      if (when) node.active = (this.dict.get(`after${thing}`)?.active === true) === (when === 'end');
    }
    for (const copy of (this.table.copies ?? []) as NodeName<S>[])
      if (this.dict.has(copy)) this.copyLook(this.roleSpine, copy);
  }
  /** The closing scene of a play that is won, before the lines "won". */
  protected celebrate(): void | Promise<void> {}

  /** Says the lines "over", but only when all walls have come: a mistake may have ended the play before. */
  async #sayItIsOver(): Promise<void> {
    if (this.curStep > this.rows.length) await this.tell('over', 'over_2');
  }
  /** Changes to the place where the result is seen. */
  protected async goToResult(): Promise<void> {
    await this.#sayItIsOver();
    const change = () => {
      this.moveFlag = false;
      this.showResult();
      this.setShown('page_lost', this.isLostInTheEnd); // where a spoilt play ends elsewhere
    };
    await this.cut(...this.places, change, this.table.caption);
    await this.tell('meet', 'meet_2');
  }

  protected override async winAnim(): Promise<void> {
    await this.goToResult();
    await this.celebrate();
    await this.tell('won', 'won_2', 'won_3', 'won_4');
    return this.suc(0.5);
  }
  protected override async loseAnim(): Promise<void> {
    if (this.table.isLostHere) await this.#sayItIsOver();
    else await this.goToResult();
    await this.tell(...this.lostLines);
  }

  protected override resume(): void {
    super.resume();
    this._roleSeat = 0;
    this.at(this.role).position = this.homeOf(this.at(this.role));
    this.setNum();
    this.updateWall();
  }
}
