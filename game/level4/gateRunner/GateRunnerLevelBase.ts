import { boxesMeet, type Point } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { Pool } from '../../../engine/pool.ts';
import { copy } from '../../../engine/prefab.ts';
import type { Touch } from '../../../engine/touch.ts';
import { type Tween, tween } from '../../../engine/tween.ts';
import { fisherYatesShuffle, getRandomValueInArray, playSpineCallBack } from '../../common/LevelUtil.ts';
import type { Scene } from '../../common/scene.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { type Opening, type Option, WallLevelBase } from '../../stagecraft/WallLevelBase.ts';
import { optionValue, type Times } from './formula.ts';

/** 0 the third one, 1 and 2 the two on the wall, 3 none. */
export type Taken = 0 | 1 | 2 | 3;

/** A stage: how much falls, and what stands on its wall. `left` may stand on either side. */
export interface BandRow {
  readonly state: string;
  readonly good: number;
  readonly bad: number;
  readonly left: Option & { readonly gives: string };
  readonly right: Option & { readonly gives: string };
  /** What a gesture on the wall brings out. */
  readonly middle?: Option & { readonly gives: string };
  readonly opening?: Opening;
  readonly answers: readonly Taken[];
}

const FALL = { to: -900, seconds: 3, restSeconds: 0.8 } as const;
/** Who comes first is in front of who comes later. */
const IN_FRONT = 999;
const SLOW = 0.55;

/**
 * Somebody at the foot of a road, with a value. Things fall on three lanes, to be caught or let past; then a wall comes,
 * and what it has in front of the role changes the value. The player holds the role where it should stand.
 */
export abstract class GateRunnerLevelBase<S extends Scene = Scene> extends WallLevelBase<S> {
  override readonly showsHow = false;
  protected override readonly loses: Losing = { at: 'end' };
  protected abstract readonly _initValue: number;
  /** What a good thing adds; a bad one takes as much. Negative where the value should fall. */
  protected abstract readonly _normalValue: number;
  protected readonly times: Times = 'scaled';
  override readonly _randomItem: boolean = true;
  /** The line where things and walls arrive, before the role is raised. */
  protected readonly arrivalY: number = -220;
  protected readonly arrivalScale: number = 1;
  /** Where things come from, how large they are there, and on which lanes. */
  protected readonly far: { readonly y: number; readonly scale: number; readonly lanes?: readonly number[] } = {
    y: 660,
    scale: 0.5,
  };
  /** How far the role can go to either side. */
  protected readonly road: number = 375;
  /** Whoever stands no further beside a thing on the wall takes it. */
  protected get reach(): number {
    return 80;
  }
  /** After this step only walls come. */
  protected readonly lastItems: number = 7;
  override curStep = 1;
  _curState = 1;
  _curValue = 0;
  _addRoleY = 0;
  _isSlow = false;
  protected readonly pools = new Map<Node, Pool>();
  #moving: Tween<Node>[] = [];

  protected abstract opening(): void | Promise<void>;
  /** What the value, or the thing just taken, makes of the role. */
  protected abstract updateRoleState(taken?: Taken): void;
  protected abstract override winAnim(): Promise<void>;
  protected abstract override loseAnim(): Promise<void>;

  protected override initAllEvent(): void {
    super.initAllEvent();
    this.rememberHome(this.named('lifted'));
  }

  protected async startGame(): Promise<void> {
    this.updateValue(this._initValue);
    this.playLevelSound('bgm', true);
    await this.opening();
    await this.map1To2();
  }

  protected async map1To2(): Promise<void> {
    await this.cut('map1', 'map2');
    await this.tell('start');
    this.showGuideAnimAction();
    this.begin();
  }
  /** Most begin with a wall, some with what falls. */
  protected begin(): void {
    this.updateWall();
  }

  // ---- the role ----------------------------------------------------------------------------------

  /** He is led, and not sent: what the finger does while somebody talks is done at once. */
  override get isBusy(): boolean {
    return false;
  }

  protected override addBox(thing: Node): void {
    if (thing.name === 'moveRole') this.steer(thing);
    else super.addBox(thing);
  }

  /** The role follows the finger all the way, also while somebody talks, and stays where it is let go. */
  protected steer(handle: Node): void {
    const role = this.named('role');
    const take = () => {
      this.answered();
      this.stopGuideAnimAction();
    };
    handle.on('touchStart', take, this);
    handle.on('touchMove', ({ delta }: Touch) => this.stand(role.x + delta.x), this);
  }
  /** The handle lies round the role, wherever that is. */
  protected stand(x: number): void {
    const role = this.named('role');
    role.x = Math.max(-this.road, Math.min(this.road, x));
    this.named('moveRole').x = role.x;
  }

  protected updateValue(delta: number): void {
    this._curValue += delta;
    this.named('hpBox').child('value')!.get(Label)!.text = `${this._curValue}`;
    this.updateRoleState();
  }

  /** The role stands higher from now on, and catches things there. */
  protected raise(y: number): void {
    this._addRoleY = y;
    this.named('lifted').y = this.homeOf(this.named('lifted')).y + y;
  }
  protected get line(): number {
    return this.arrivalY + this._addRoleY;
  }

  // ---- time --------------------------------------------------------------------------------------

  protected run(movement: Tween<Node>): void {
    this.#moving = [...this.#moving.filter(one => one.target.valid), movement.start()];
    if (this._isSlow) movement.speed = SLOW;
  }

  /** The host's offer to whoever finds it too fast. It lasts for the rest of the play. */
  func_slowDown(): void {
    this._isSlow = true;
    for (const movement of this.#moving) movement.speed = SLOW;
  }

  // ---- what falls --------------------------------------------------------------------------------

  protected get band(): BandRow {
    return this.getStateData(this._curState);
  }
  protected getStateData(state: number): BandRow {
    return (this.table.stateConfig as readonly BandRow[]).find(row => row.state === String(state))!;
  }

  protected updateItem(): void {
    const { good, bad } = this.band;
    const draw = (list: string, count: number) =>
      Array.from({ length: count }, () => this.#take(getRandomValueInArray(this.named(list).children)));
    const falling = fisherYatesShuffle([...draw('goodList', good), ...draw('badList', bad)]);
    let onTheWay = falling.length;
    for (const [k, item] of falling.entries()) {
      item.zIndex = IN_FRONT - k;
      this.run(
        tween(item)
          .wait(k)
          .set({ opacity: 255 })
          .to(FALL.seconds, { ...this.#near(item), scaleX: this.arrivalScale, scaleY: this.arrivalScale })
          .call(() => {
            this.#arrive(item);
            if (--onTheWay === 0) this.finishItems();
          })
          .to(FALL.restSeconds, { y: FALL.to })
          .call(() => this.pools.get(this.kinds.get(item)!)!.put(item)),
      );
    }
  }

  protected readonly kinds = new Map<Node, Node>();

  /** One that has fallen before, or a new one. */
  #take(kind: Node): Node {
    const pool = this.pools.get(kind) ?? new Pool();
    this.pools.set(kind, pool);
    const item = pool.get() ?? copy(kind);
    this.kinds.set(item, kind);
    const { y, scale, lanes = this._rolePosX } = this.far;
    Object.assign(item, { active: true, x: getRandomValueInArray(lanes), y, scale });
    item.opacity = 0; // until its turn comes
    return this.named('itemLayout').add(item);
  }

  /** Lanes that begin close together lead apart. */
  #near({ x }: Node): Point {
    const lane = this.far.lanes?.indexOf(x) ?? -1;
    return { x: lane < 0 ? x : this._rolePosX[lane]!, y: this.line };
  }

  #arrive(item: Node): void {
    const isGood = this.kinds.get(item)!.parent!.name === 'goodList';
    if (boxesMeet(item.worldBox(), this.named('box').worldBox())) this.touchItem(item, isGood);
    else if (isGood) this.missItem(item);
  }
  /** A good thing has fallen past. Most runs don't mind. */
  protected missItem(_item: Node): void {}

  protected touchItem(item: Node, isGood: boolean): void {
    item.opacity = 0;
    this.playLevelSound(isGood ? 'good' : 'bad');
    const effect = this.named('xuanxiang');
    effect.active = true;
    playSpineCallBack(effect, isGood ? 'good' : 'bad', false, () => void (effect.active = false));
    this.updateValue(isGood ? this._normalValue : -this._normalValue);
  }

  /** The last one has arrived; some are still falling out of sight. */
  protected finishItems(): void {
    this.tipsDelete(this.curStep);
    this.curStep++;
    this.updateWall();
  }

  // ---- walls -------------------------------------------------------------------------------------

  protected async updateWall(): Promise<void> {
    const { left, right, middle, opening } = this.band;
    this.fillWall(left, right, middle, opening);
    if (middle) this.state = 'waitTouch'; // it can be brought out while somebody still speaks
    await this.announce();
    this.state = 'waitTouch';
    this.come(FALL.seconds);
  }
  /** What is said before it comes. */
  protected announce(): Promise<void> {
    return this.tell(`${this.curStep}`);
  }
  protected come(seconds: number): void {
    const scale = this.named('wall').scaleX / this._wallFarScale;
    this.run(
      tween(this.named('wall'))
        .to(seconds, { y: this.line, scaleX: scale, scaleY: scale })
        .call(() => this.arrive()),
    );
  }

  /** What stands in front of the role. */
  protected taken(): Taken {
    if (this._sureFire) return 0;
    const { x } = this.named('role');
    return ([1, 2] as const).find(i => Math.abs(this.item(i).x - x) <= this.reach) ?? 3;
  }

  protected isRight(taken: Taken): boolean {
    return this.band.answers.includes(taken);
  }

  protected arrive(): void {
    this.playClickSound();
    tween(this.named('wall')).to(0.1, { opacity: 0 }).set({ active: false }).start();
    this.saveDeed();
    this.touchWall(this.taken());
  }
  /** Right or wrong, and what is said to it. True while the run goes on. */
  protected async judge(taken: Taken, line: string): Promise<boolean> {
    if (!this.isRight(taken)) return this.wrong(this.curStep, [line]);
    this.tipsDelete(this.curStep);
    await this.tell(line);
    return true;
  }

  protected async touchWall(taken: Taken): Promise<void> {
    this.state = 'checkWin';
    const { left, right, middle } = this.band;
    const gives = [middle, left, right][taken]?.gives ?? '';
    this.updateValue(optionValue(gives, this._curValue, this.times));
    this.updateRoleState(taken);
    if (await this.judge(taken, taken === 3 ? 'nothing' : `${this.curStep}_${taken}`)) this.finishCurStep();
  }

  protected override finishCurStep(): void {
    this._curState++;
    this.curStep++;
    if (this.curStep > this.rows.length) this.finish();
    else if (this.curStep > this.lastItems) this.updateWall();
    else {
      this.updateItem();
      this.state = 'waitTouch';
    }
  }

  override onLevelDestory(): void {
    for (const pool of this.pools.values()) pool.clear();
  }
}
