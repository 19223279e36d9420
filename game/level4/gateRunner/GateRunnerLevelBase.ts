import { boxesMeet, distance } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import type { Touch } from '../../../engine/touch.ts';
import { type Tween, tween } from '../../../engine/tween.ts';
import { getRandomValueInArray, playSpineCallBack } from '../../common/LevelUtil.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { TAP_REACH } from '../../stagecraft/gestures.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import { SHOW_SECONDS, STANDS_RIGHT, WallLevelBase } from '../../stagecraft/WallLevelBase.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { FALL, FallingThings, type Way } from './FallingThings.ts';
import { formulaToValue } from './formula.ts';
import { type BandRow, lookAt, ROUND, type Run, type RunTable, type Taken } from './run.ts';

const WAY_SECONDS = 2.4;
/** So much is left free between two lanes. */
const BETWEEN = 85;
/** A sum that was just added rises, and fades. */
const SUM = { from: 50, up: 150, seconds: 1.1 } as const;
/** By then what comes is where somebody speaks. */
const HINT_SECONDS = 1.8;
/** A wall that opens waits for so long once it has come out from under its hint: there is more to find out, and to do. */
const REST = { after: 1.2, seconds: 1.2 } as const;
/** The legend is read before anything falls. */
const LEGEND = { isRead: 2, staysFor: 0.6, fades: 0.3 } as const;
/** A thumb that keeps to the middle strays so far. */
const MERCY = 20;
const OFF = { up: 800, seconds: 0.5 } as const;

/**
 * Somebody at the foot of a road, with a value. Things fall on three lanes, to be caught or let past; then a wall comes,
 * and what it has in front of the role changes the value. The player holds the role where it should stand.
 *
 * The run goes on to its end, whatever happens, and is judged there. All of it stands in the scene. What is missed, caught by
 * mistake or taken wrongly gets its mark at once, with one of the lines "missed", "caught" and "nothing". "short" is said to
 * the right thing at the last wall when the run is lost all the same, "fallen" on the road before the lost picture; "open", "won" and "lost" may have a "_2", "_3" and "_4".
 */
export class GateRunnerLevelBase<S extends Scene = Scene> extends WallLevelBase<S> {
  declare protected readonly table: RunTable;
  override readonly showsHow = false;
  protected override readonly loses: Losing = { at: 'end' };
  override readonly _randomItem: boolean = true;
  /** The line where things and walls arrive, before the role is raised. */
  protected readonly arrivalY: number = -220;
  protected readonly arrivalScale: number = 1;
  protected readonly far: Way['far'] = { y: 660, scale: 0.5 };
  /** How far the role can go to either side. */
  protected readonly road: number = 375;
  /** A runner who stands no further from a thing on the wall, towards the middle, takes it. */
  protected get reach(): number {
    return this.story.reach ?? 80;
  }
  override curStep = 1;
  _curState = 1;
  _curValue = 0;
  _addRoleY = 0;
  protected override readonly slowPace = 0.55;
  #moving: Tween<Node>[] = [];
  /** The wall waits for this. */
  #holds: Fleeting<Promise<void> | undefined>;
  #falling: Fleeting<FallingThings | undefined>;
  /** Which of the looks the value has brought the runner to. */
  _curLevel = -1;
  protected readonly dropped = new Set<string>();
  protected readonly remarked = new Set<string>();
  /** The size of the runner, or of whoever he becomes, as the scene has it. */
  protected readonly sizes = new Map<Node, number>();

  protected get story(): Run {
    return this.table.run;
  }
  protected get _initValue(): number {
    return this.story.from;
  }
  protected get _normalValue(): number {
    return this.story.units[this.curStep] ?? this.story.unit;
  }
  protected get isLast(): boolean {
    return this.curStep >= this.story.steps;
  }

  protected override initAllEvent(): void {
    super.initAllEvent();
    for (const name of ['box', 'xuanxiang']) this.rememberHome(this.named(name));
    this.named('box').width = 2 * (this._rolePosX[2] - BETWEEN); // whoever stands on a lane catches nothing from the next one
    const tool = this.dict.get('moveTool');
    if (tool) {
      this.addBox(tool);
      this.steer(tool); // he runs behind it, too
      tool.on('touchEnd', touch => this.#tapTool(touch), this);
    }
    // A touch on a thing on the wall shows how to get it.
    for (const i of [1, 2] as const) {
      const touched = () => {
        this.stopGuideAnimAction();
        const withTool = this.#isForTool ? this.#wayWithTool : undefined;
        if (withTool || !this.#isReached(i)) this.guide(withTool ?? this.wayUnder(i));
        if (withTool) this.holdWall(this.wait(REST.seconds));
        else if (!this.#isReached(i)) this.#waitForHim();
      };
      this.item(i).on('touchStart', touched, this);
      this.steer(this.item(i)); // the wall covers the role when it is near
    }
  }

  /** Whoever taps the tool has found out what is wanted, and sees how to use it. */
  #tapTool({ startAt, at }: Touch): void {
    const way = this.isToolWanted && this.#wayWithTool;
    if (!way || distance(startAt, at) > TAP_REACH) return;
    this.guide(way);
    this.holdWall(this.wait(SHOW_SECONDS));
  }
  /** The wall waits while the hand shows the way, until he goes there. */
  #waitForHim(): void {
    const isLed = new Promise<void>(resolve => (this.#isLed = resolve));
    this.holdWall(Promise.race([this.wait(SHOW_SECONDS), isLed]));
  }
  #isLed: Fleeting<() => void> = () => {};

  protected async startGame(): Promise<void> {
    this.updateValue(this._initValue);
    await this.opening();
    await this.map1To2();
  }

  protected async map1To2(): Promise<void> {
    await this.cut('map1', 'map2', () => this.#showTools(true));
    await Promise.all([this.tell('start', 'start_2'), this.dict.has('legend') && this.wait(LEGEND.isRead)]);
    this.showGuideAnimAction();
    this.begin();
  }
  /** Elsewhere they would be covered, but for their shadows. */
  #showTools(isShown: boolean): void {
    const tools = this.dict.get('tools');
    if (tools) tools.active = isShown;
  }
  protected async opening(): Promise<void> {
    await this.wait(0.3);
    await this.tell('open', 'open_2', 'open_3', 'open_4');
    this.#startRunning();
    const way = this.dict.get('bg');
    if (way) tween(way).to(WAY_SECONDS, { y: -ROUND }).set({ y: 0 }).forever().start();
  }

  /** Ends his animation from while somebody spoke. */
  #startRunning(): void {
    for (const node of this.named('role').all()) {
      const figure = node.get(Skeleton);
      if (figure?.animations.includes('runs')) figure.play('runs');
    }
  }

  protected begin(): void {
    this.state = 'waitTouch';
    this.#putLegendAway();
    this.next();
  }
  /** It has gone when the first thing comes so far. */
  #putLegendAway(): void {
    const legend = this.dict.get('legend');
    if (legend) tween(legend).wait(LEGEND.staysFor).to(LEGEND.fades, { opacity: 0 }).set({ active: false }).start();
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
    const lead = (touch: Touch) => {
      if (this.isPulled(touch, handle)) return;
      this.stopGuideAnimAction(); // a tap alone doesn't show that he knows how
      this.letGuideGo();
      this.#isLed();
      this.stand(role.x + touch.delta.x);
    };
    handle.on('touchStart', () => this.answered(), this); // also a tap, which chooses nothing
    handle.on('touchMove', lead, this);
  }
  /** A card that is pulled down to the role, or onto one that only the tool joins it to, leads him nowhere. */
  protected isPulled({ at, startAt }: Touch, handle: Node): boolean {
    if (handle === this.named('moveRole')) return false;
    if (handle === this.dict.get('moveTool')) return this.isToolWanted;
    return this.#isForTool || Math.abs(at.x - startAt.x) < Math.abs(at.y - startAt.y);
  }
  /** The handle lies round the role, wherever that is. */
  protected stand(x: number): void {
    const role = this.named('role');
    role.x = Math.max(-this.road, Math.min(this.road, x));
    this.named('moveRole').x = role.x;
  }

  protected get line(): number {
    return this.arrivalY + this._addRoleY;
  }

  // ---- the value, and what becomes of the runner -------------------------------------------------

  protected updateValue(delta: number): void {
    this._curValue += delta;
    this.named('hpBox').child('value')!.get(Label)!.text = `${this._curValue}`;
    this.updateRoleState();
    if (delta === 0 || this.state === 'init') return;
    const sum = this.named('sum');
    sum.get(Label)!.text = `${delta > 0 ? '+' : ''}${Math.round(delta * 10) / 10}`;
    Object.assign(sum, { y: SUM.from, opacity: 255, active: true });
    tween(sum).to(SUM.seconds, { y: SUM.up, opacity: 0 }).set({ active: false }).start();
  }

  protected updateRoleState(): void {
    const { looks, from, goal } = this.story;
    const level = lookAt(looks, this._curValue, goal >= from);
    if (level === this._curLevel) return;
    if (level > this._curLevel && this._curLevel >= 0) this.upgradeAnim();
    this._curLevel = level;
    this.dress();
    const { size } = looks[level]!;
    const runner = this.runner;
    const full = (this.sizes.get(runner) ?? runner.scaleY) * size;
    this.sizes.set(runner, full / size);
    tween(runner).to(0.25, { scaleX: full, scaleY: full }).start();
  }
  /** Things that are falling already still arrive where they were sent. */
  #lift(): void {
    const lift = this.story.looks[this._curLevel]?.lift;
    if (lift === undefined) return;
    this._addRoleY = lift;
    for (const name of ['box', 'xuanxiang']) this.named(name).y = this.homeOf(this.named(name)).y + lift;
  }
  protected get runner(): Node {
    return this.named(this.story.isSomebodyElse ? `runner0_${this._curLevel}` : 'runner0');
  }

  /** Of all that belongs to a look only that of the present one is seen, unless it has been dropped. */
  protected dress(): void {
    const { looks, isSomebodyElse } = this.story;
    if (isSomebodyElse) {
      for (const i of looks.keys()) this.named(`runner0_${i}`).active = i === this._curLevel;
      return;
    }
    const figure = this.figure('runner0' as NodeName<S>);
    const now = new Set(looks[this._curLevel]!.shows);
    for (const slot of new Set(looks.flatMap(({ shows }) => shows)))
      figure.setSlot(slot, now.has(slot) && !this.dropped.has(slot.replace(/^\d+/, '')) ? 1 : 0);
  }
  protected wear(taken: Taken | 'tool'): void {
    const look = this.story.wears[taken === 'tool' ? taken : `${this.curStep}_${taken}`];
    if (!look) return;
    this.change('runner0' as NodeName<S>, look as never);
    if (this.story.isSomebodyElse) return;
    for (const what of look.hides) this.dropped.add(what); // whatever the value makes of him
    this.dress();
  }

  // ---- time --------------------------------------------------------------------------------------

  protected run(movement: Tween<Node>): void {
    this.#moving = [...this.#moving.filter(one => one.target.valid), movement.start()];
    movement.speed = this.wallPace;
  }

  func_slowDown(): void {
    this.slowDown();
  }
  protected override changePace(): void {
    for (const movement of this.#moving) if (movement.speed > 0) movement.speed = this.wallPace;
  }

  // ---- what falls --------------------------------------------------------------------------------

  protected get band(): BandRow {
    return this.getStateData(this._curState);
  }
  protected getStateData(state: number): BandRow {
    return this.table.stateConfig.find(row => row.state === String(state))!;
  }

  protected updateItem(): void {
    this.#lift();
    const { good, bad } = this.band;
    const draw = (list: string, count: number) =>
      Array.from({ length: count }, () => getRandomValueInArray(this.named(list).children));
    const near = { y: this.line, scale: this.arrivalScale, lanes: this._rolePosX };
    const kinds = [...draw('goodList', good), ...draw('badList', bad)];
    this.#falling ??= new FallingThings(this.named('itemLayout'));
    const arrives = (item: Node, kind: Node, isLast: boolean) => {
      this.#arrive(item, kind.parent!.name === 'goodList');
      if (isLast) this.finishItems();
    };
    for (const movement of this.#falling.fall(kinds, { far: this.far, near }, arrives)) this.run(movement);
    if (this.story.runsOn) this.#clearTheWay('talkRun');
  }

  /** Hides words that were said by now, and so would hide what comes. Those said meanwhile are heard to their end. */
  #clearTheWay(by: string): void {
    const bubble = this.named(by);
    const words = () => bubble.child('text')?.get(Label)?.text;
    const said = words();
    this.after(HINT_SECONDS, () => {
      if (words() === said) bubble.active = false;
    });
  }

  /** A thumb stands a little beside its lane: the bad thing of the next one is caught only by its middle. */
  #arrive(item: Node, isGood: boolean): void {
    const box = this.named('box').worldBox();
    const { x, y, width, height } = item.worldBox();
    const middle = { x: x + width / 2, y, width: 0, height };
    if (boxesMeet(isGood ? item.worldBox() : middle, box)) this.touchItem(item, isGood);
    else if (isGood) this.missItem(item);
  }

  /** A thing that should have passed takes from the value what a good one brings, and is a mistake. */
  protected touchItem(item: Node, isGood: boolean): void {
    if (!isGood) {
      this.noteSlip();
      this.#tellSlip('caught', item);
    }
    item.opacity = 0;
    this.playLevelSound(isGood ? 'good' : 'bad');
    const effect = this.named('xuanxiang');
    effect.active = true;
    playSpineCallBack(effect, isGood ? 'good' : 'bad', false, () => void (effect.active = false));
    this.updateValue(isGood ? this._normalValue : -this._normalValue);
  }

  protected missItem(item: Node): void {
    if (this.mistakes.rule.at !== 'score') this.noteSlip();
    this.#tellSlip('missed', item);
  }
  protected noteSlip(): void {
    this.saveDeed();
    this.wrong(this.curStep);
  }
  #tellSlip(line: string, at: Node): void {
    this.playErrorOnce(at);
    const next = this.nextOf(line);
    if (this.remarked.has(next)) return;
    this.remarked.add(next);
    this.tell(next);
  }

  /** The last one has arrived; some are still falling out of sight. */
  protected finishItems(): void {
    this.tipsDelete(this.curStep);
    this.curStep++;
    this.tipFirst(this.curStep);
    this.updateWall();
  }

  // ---- walls -------------------------------------------------------------------------------------

  protected async updateWall(): Promise<void> {
    this.#lift();
    const dropped = this.story.drops[this.curStep];
    if (dropped) {
      for (const what of dropped) this.dropped.add(what);
      this.dress();
    }
    const { left, right, middle, opening } = this.band;
    this.fillWall(left, right, middle, opening);
    if (middle) this.state = 'waitTouch'; // it can be brought out while somebody still speaks
    await this.announce();
    this.state = 'waitTouch';
    this.come(this.story.seconds || FALL.seconds);
    if (middle) this.#restOnTheWay();
  }
  #restOnTheWay(): void {
    const step = this.curStep;
    this.after(REST.after, () => {
      if (step === this.curStep && !this.isOut && !this.#holds) this.holdWall(this.wait(REST.seconds));
    });
  }
  /** Says the words before it comes, or while it does. */
  protected async announce(): Promise<void> {
    const said = this.tell(`${this.curStep}`);
    if (this.story.hintsFirst) return said;
    const bubble = this.table.lines?.[`${this.curStep}`]?.by;
    if (bubble) this.#clearTheWay(bubble);
  }
  protected come(seconds: number): void {
    const scale = this.named('wall').scaleX / this._wallFarScale;
    this.run(
      tween(this.named('wall'))
        .to(seconds, { y: this.line, scaleX: scale, scaleY: scale })
        .call(() => this.arrive()),
    );
  }

  /** The wall stands still until the player is ready, or has opened it. */
  protected override holdWall(ready: Promise<void>): void {
    const wall = this.named('wall');
    const coming = this.#moving.findLast(({ target }) => target === wall);
    if (!coming) return;
    coming.speed = 0;
    this.#holds = ready;
    ready.then(() => this.#holds === ready && this.#letWallCome());
  }
  #letWallCome(): void {
    this.#holds = undefined;
    const wall = this.named('wall');
    for (const movement of this.#moving) if (movement.target === wall) movement.speed = this.wallPace;
  }
  protected override async openWall(handle: Node): Promise<void> {
    await super.openWall(handle);
    if (this.isOut) this.#letWallCome();
  }

  /** The thing in front of the role. */
  protected taken(): Taken {
    if (this._sureFire) return 0;
    return ([1, 2] as const).find(i => this.#isReached(i)) ?? 3;
  }
  /** At the edge of the road he is on the side of the thing there, too, unless he may leave both and passes it by. */
  #isReached(i: 1 | 2): boolean {
    const { x, width } = this.item(i);
    const inwards = Math.sign(x) * (x - this.named('role').x);
    const isPassedBy = this.isRight(3) && !this.isRight(i) && -inwards > width / 2;
    return inwards <= this.#reachOf(i) && !isPassedBy;
  }
  /** Any part of a right card will do. Where the way leads between two wrong ones, it is a little wider. */
  #reachOf(i: 1 | 2): number {
    if (this.isRight(i)) return Math.max(this.reach, this.item(i).width / 2);
    return this.isRight(3) ? this.reach - MERCY : this.reach;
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
    const isRight = this.isRight(taken);
    if (isRight) this.tipsDelete(this.curStep);
    return this.tellDeed(isRight, this.row(this.curStep)?.errorTips ?? '', [line]);
  }

  protected async touchWall(taken: Taken): Promise<void> {
    this.state = 'checkWin';
    this.passed = this.curStep;
    const { left, right, middle } = this.band;
    const gives = taken === 3 ? this.story.idle[this.curStep] : [middle, left, right][taken]?.gives;
    this.updateValue(formulaToValue(gives ?? '', this._curValue, this.story.sums));
    this.wear(taken);
    // A run that is lost already gets no praise.
    const isShort = this.isLast && this.isRight(taken) && this.isLostInTheEnd;
    if (!isShort) this.mark(this.isRight(taken), this.named('sky'));
    const line = isShort ? 'short' : `${this.curStep}_${taken}`;
    const said = this.judge(taken, taken === 3 && !this.table.lines?.[line] ? 'nothing' : line);
    if ((this.story.runsOn && !this.isLast) || (await said)) this.finishCurStep();
  }

  /** What he says to it stays below the mark. */
  override get overhead(): readonly Node[] {
    const [sky, bubble] = [this.dict.get('sky'), this.dict.get('talkRun')];
    return this.state === 'checkWin' && sky && bubble?.active ? [...super.overhead, sky] : super.overhead;
  }

  // ---- the tool ----------------------------------------------------------------------------------

  /** Where the tool does it, no hand does, nothing strains to be slid, and a light shows the place for it, if that is the wall. */
  protected override fillWall(...things: Parameters<WallLevelBase['fillWall']>): void {
    super.fillWall(...things);
    if (typeof this.story.tool?.use !== 'string') return;
    for (const name of ['LSlideWall', 'RSlideWall']) this.named(name).active = false;
    for (const i of [1, 2]) this.item(i).stopTweens();
    const isPlace = ['wall', 'glimmer'].includes(this.story.tool.onto);
    this.named('glimmer').active = isPlace && things[2] !== undefined;
  }

  /** Neither of the two things on the wall is right. */
  get #isForTool(): boolean {
    return this.isToolWanted && this.band.middle !== undefined && !this.isRight(1);
  }
  protected get isToolWanted(): boolean {
    const { tool } = this.story;
    return (
      tool !== undefined && this.curStep >= tool.since && (this.named('wall').active || tool.since < this.story.steps)
    );
  }
  protected override boxOf(thing: Node): Handling<NodeName<S>> {
    const { tool } = this.story;
    if (thing.name !== 'moveTool' || !tool) return super.boxOf(thing);
    return {
      onto: tool.onto as NodeName<S>,
      follows: by => (this.isToolWanted ? by : undefined),
      when: () => this.isToolWanted,
      does: () => this.#useTool(thing, tool.use),
    };
  }
  #useTool(thing: Node, use: 'opens' | 'takes' | number): void {
    this.wear('tool');
    if (use === 'opens') this.openWall(thing);
    else if (use === 'takes') this.#takeAtOnce();
    else {
      this.updateValue(use);
      this.tell('tool');
    }
  }
  /** The wall never arrives. */
  #takeAtOnce(): void {
    const wall = this.named('wall');
    wall.stopTweens();
    wall.active = false;
    this.touchWall(0);
  }

  // ---- steps -------------------------------------------------------------------------------------

  /** Things fall, where the stage has some, and then its wall comes. */
  protected next(): void {
    this.tipFirst(this.curStep); // walls that have passed are no use any more
    if (this.band.good + this.band.bad > 0) this.updateItem();
    else this.updateWall();
  }

  protected override get isComplete(): boolean {
    return this.passed >= this.story.steps;
  }
  protected override finishCurStep(): void {
    this._curState++;
    this.curStep++;
    if (this.curStep > this.story.steps) {
      this.finish();
      return;
    }
    this.state = 'waitTouch';
    this.next();
  }

  // ---- tips --------------------------------------------------------------------------------------

  protected wayUnder(i: 0 | 1 | 2): WayTo {
    const isLeft = this.item(i).x < this.named('role').x;
    return { thing: this.named('moveRole'), gesture: isLeft ? 'left' : 'right' };
  }
  protected override wayTo(step: TipId): WayTo | undefined {
    if (!this.named('wall').active || Number(step) !== this.curStep) return super.wayTo(step);
    if (this.isRight(this.taken())) return { thing: this.named('moveRole'), gesture: 'sideways', waits: STANDS_RIGHT };
    const carries = this.#wayWithTool;
    const isToOpen = this.isRight(0) && !carries; // that is what the words tell, though the first thing may do as well
    const opens = isToOpen ? (this.item(0).active ? this.wayUnder(0) : this.wayToItem(0)) : undefined;
    return opens ?? (this.isRight(1) ? this.wayUnder(1) : carries);
  }
  get #wayWithTool(): WayTo | undefined {
    const { tool } = this.story;
    if (!tool || !this.isToolWanted) return undefined;
    return { thing: this.named('moveTool'), gesture: 'carry', onto: this.named(tool.onto) };
  }

  // ---- the end -----------------------------------------------------------------------------------

  /** Where the end counts points, only all of them will do. */
  protected override get isLostInTheEnd(): boolean {
    const { from, goal } = this.story;
    if (this.mistakes.rule.at !== 'score') return super.isLostInTheEnd;
    return goal >= from ? this._curValue < goal : this._curValue > goal;
  }

  protected override finish(): Promise<void> | void {
    const { from, goal } = this.story;
    const isShort = this.isLostInTheEnd && !this.mistakes.tip;
    if (isShort) this.tellMistake(`到终点时是${this._curValue}，得${goal >= from ? '' : '降到'}${goal}才行`);
    return super.finish();
  }

  /** People who stand for the runner in that place look as he does by now. */
  protected async close(map: 'wonMap' | 'lostMap'): Promise<void> {
    await this.cut('map2', map, () => {
      this.#showTools(false);
      this.showRunner();
    });
  }
  protected showRunner(): void {
    const { looks, isSomebodyElse } = this.story;
    for (const name of this.dict.keys()) {
      if (!/^runner[1-9]$/.test(name)) continue;
      if (!isSomebodyElse) this.copyLook('runner0' as NodeName<S>, name as NodeName<S>);
      else for (const i of looks.keys()) this.named(`${name}_${i}`).active = i === this._curLevel;
    }
  }

  protected override async winAnim(): Promise<void> {
    await this.wait(0.5);
    const role = this.named('role');
    await tween(role)
      .to(OFF.seconds, { y: role.y + OFF.up, scaleX: 0, scaleY: 0 })
      .start()
      .done();
    await this.close('wonMap');
    await this.tell('won', 'won_2', 'won_3', 'won_4');
    return this.suc(0.5);
  }
  /** Some are lost on the road, in the middle of it. */
  protected override async loseAnim(): Promise<void> {
    await this.wait(0.5);
    await this.tell('fallen');
    if (this.dict.has('lostMap')) await this.close('lostMap');
    else if (this.named('role').live) {
      this.dict.get('bg')?.stopTweens();
      await tween(this.named('role')).to(0.3, { x: 0 }).start().done();
    }
    await this.tell('lost', 'lost_2', 'lost_3');
  }
  protected override resume(): void {
    super.resume();
    this.#holds = undefined;
    this.updateWall();
  }

  override onLevelDestory(): void {
    this.#falling?.clear();
  }
}
