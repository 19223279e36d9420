import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { Box } from '../../stagecraft/uses.ts';
import type { TipId, TipRow } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { changeBy, type Sums } from './formula.ts';
import { GateRunnerLevelBase, type Taken } from './GateRunnerLevelBase.ts';

/** The way looks the same again after so many units. */
export const ROUND = 1050;
const WAY_SECONDS = 2.4;
/** So much is left free between two lanes. */
const BETWEEN = 85;
/** So high over his head he speaks. */
const ABOVE = 5;
/** A sum that was just added rises, and fades. */
const SUM = { from: 50, up: 150, seconds: 1.1 } as const;
/** By then the wall is where somebody speaks. */
const HINT_SECONDS = 1.8;
const LEGEND = { staysFor: 0.6, fades: 0.3 } as const;
const OFF = { up: 800, seconds: 0.5 } as const;

/** How the runner looks from a value on. */
export interface RunLook {
  readonly at: number;
  readonly shows: readonly string[];
  readonly size: number;
  readonly lift: number;
}

/** Which look belongs to a value. */
export const lookAt = (looks: readonly { readonly at: number }[], value: number, isRising: boolean): number =>
  Math.max(
    0,
    looks.findLastIndex(({ at }) => (isRising ? value >= at : value <= at)),
  );

/** What the scene tells of a run. */
export interface Run {
  readonly from: number;
  readonly goal: number;
  readonly unit: number;
  /** What a good thing is worth in some steps. */
  readonly units: Readonly<Record<string, number>>;
  readonly sums: Sums;
  readonly steps: number;
  /** What each wall brings the runner to wear: "4_1" is the first thing of step 4. */
  readonly wears: Readonly<Record<string, { readonly shows: readonly string[]; readonly hides: readonly string[] }>>;
  readonly looks: readonly RunLook[];
  /** All looks are figures of their own, and not clothes. */
  readonly isSomebodyElse: boolean;
  readonly drops: Readonly<Record<string, readonly string[]>>;
  /** What it does to the value to take nothing, in some steps. */
  readonly idle: Readonly<Record<string, string>>;
  /** The mistakes are those at the walls: what falls changes the value, and nothing else. */
  readonly fallsFreely: boolean;
  /** One tip tells it all. */
  readonly isToldAtOnce: boolean;
  /** A wall waits until its line is said. Elsewhere it is said while the wall comes. */
  readonly hintsFirst: boolean;
  /** The run goes on while somebody still talks about what was taken. */
  readonly runsOn: boolean;
  readonly seconds: number;
  /** Whoever stands no further beside a thing on the wall takes it, if not as in other levels. */
  readonly reach?: number;
  readonly tool?: {
    readonly onto: string;
    readonly since: number;
    /** It puts the two things of the wall together, it adds this to the value, or it takes the third thing at once. */
    readonly use: 'opens' | 'takes' | number;
  };
}

/**
 * A run that goes on to its end, whatever happens, and is judged there. All of it stands in the scene. What is missed, caught by
 * mistake or taken wrongly gets its mark at once, with one of the lines "missed", "caught" and "nothing". "short" is said to
 * the right thing at the last wall when the run is lost all the same, "fallen" on the
 * road before the lost picture; "open", "won" and "lost" may have a "_2", "_3" and "_4".
 */
export class RunLevelBase<S extends Scene = Scene> extends GateRunnerLevelBase<S> {
  /** Which of the looks the value has brought the runner to. */
  _curLevel = -1;
  protected readonly dropped = new Set<string>();
  protected readonly remarked = new Set<string>();
  protected override readonly follows = { talkRun: 'role' } as never;
  /** The size of the runner, or of whoever he becomes, as the scene has it. */
  protected readonly sizes = new Map<Node, number>();

  protected get story(): Run {
    return this.table.run as Run;
  }
  protected get _initValue(): number {
    return this.story.from;
  }
  protected get _normalValue(): number {
    return this.story.units[this.curStep] ?? this.story.unit;
  }
  protected override get reach(): number {
    return this.story.reach ?? super.reach;
  }
  protected get isLast(): boolean {
    return this.curStep >= this.story.steps;
  }

  protected override initAllEvent(): void {
    super.initAllEvent();
    for (const name of ['box', 'xuanxiang', 'talkRun']) this.rememberHome(this.named(name));
    this.named('box').width = 2 * (this._rolePosX[2] - BETWEEN); // whoever stands on a lane catches nothing from the next one
    const tool = this.dict.get('moveTool');
    if (tool) this.addBox(tool);
    // Whoever touches a thing on the wall is shown how to get it.
    for (const i of [1, 2] as const) this.item(i).on('touchStart', () => this.guide(this.#wayUnder(i)), this);
  }

  protected async opening(): Promise<void> {
    await this.wait(0.3);
    await this.tell('open', 'open_2', 'open_3', 'open_4');
    this.#startRunning();
    const way = this.dict.get('bg');
    if (way) tween(way).to(WAY_SECONDS, { y: -ROUND }).set({ y: 0 }).forever().start();
  }

  /** What he did while somebody spoke is over. */
  #startRunning(): void {
    for (const node of this.named('role').all()) {
      const figure = node.get(Skeleton);
      if (figure?.animations.includes('runs')) figure.play('runs');
    }
  }

  // ---- the value, and what becomes of the runner -------------------------------------------------

  protected override updateValue(delta: number): void {
    super.updateValue(delta);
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
    const { size, lift } = looks[level]!;
    this._addRoleY = lift;
    for (const name of ['box', 'xuanxiang']) this.named(name).y = this.homeOf(this.named(name)).y + lift;
    const runner = this.runner;
    const full = (this.sizes.get(runner) ?? runner.scaleY) * size;
    this.sizes.set(runner, full / size);
    this.#speakFrom(runner, full);
    tween(runner).to(0.25, { scaleX: full, scaleY: full }).start();
  }
  protected get runner(): Node {
    return this.named(this.story.isSomebodyElse ? `runner0_${this._curLevel}` : 'runner0');
  }
  /** The bubble stays over his head, however large he is by now. */
  #speakFrom(who: Node, scale: number): void {
    const { y, height } = who.worldBox();
    const top = ((y + height - who.worldPosition.y) / who.scaleY) * scale;
    const talk = this.named('talkRun');
    talk.y = Math.min(this.homeOf(talk).y, this.homeOf(this.named('role')).y + who.y + top + ABOVE);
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
    if (look) this.change('runner0' as NodeName<S>, look as never);
  }

  // ---- what falls --------------------------------------------------------------------------------

  /** What should have passed changes the value, and costs nothing else. */
  protected override touchItem(item: Node, isGood: boolean): void {
    if (!isGood) this.#tellSlip('caught', item);
    super.touchItem(item, isGood);
  }
  protected override missItem(item: Node): void {
    if (!this.story.fallsFreely) {
      this.saveDeed();
      this.wrong(this.curStep);
    }
    this.#tellSlip('missed', item);
  }
  #tellSlip(line: string, at: Node): void {
    this.playErrorOnce(at);
    const next = this.nextOf(line);
    if (this.remarked.has(next)) return;
    this.remarked.add(next);
    this.tell(next);
  }

  // ---- walls -------------------------------------------------------------------------------------

  protected override async updateWall(): Promise<void> {
    const dropped = this.story.drops[this.curStep];
    if (dropped) {
      for (const what of dropped) this.dropped.add(what);
      this.dress();
    }
    await super.updateWall();
  }
  protected override async announce(): Promise<void> {
    const said = super.announce();
    if (this.story.hintsFirst) return said;
    const bubble = this.table.lines?.[`${this.curStep}`]?.by;
    if (bubble) this.after(HINT_SECONDS, () => this.setShown(bubble, false));
  }
  protected override come(seconds: number): void {
    super.come(this.story.seconds || seconds);
  }

  protected override async touchWall(taken: Taken): Promise<void> {
    this.state = 'checkWin';
    const { left, right, middle } = this.band;
    const gives = taken === 3 ? this.story.idle[this.curStep] : [middle, left, right][taken]?.gives;
    this.updateValue(changeBy(gives ?? '', this._curValue, this.story.sums));
    this.wear(taken);
    // Nobody is told that all is well when the run is lost already.
    const isShort = this.isLast && this.isRight(taken) && this.isLostInTheEnd;
    if (!isShort) this.verdict(this.isRight(taken), this.named('sky'));
    const line = isShort ? 'short' : `${this.curStep}_${taken}`;
    const said = this.judge(taken, taken === 3 && !this.table.lines?.[line] ? 'nothing' : line);
    if ((this.story.runsOn && !this.isLast) || (await said)) this.finishCurStep();
  }

  // ---- the tool ----------------------------------------------------------------------------------

  /** Where the tool does it, no hand does, and a light shows the place for it. */
  protected override fillWall(...things: Parameters<GateRunnerLevelBase['fillWall']>): void {
    super.fillWall(...things);
    if (typeof this.story.tool?.use !== 'string') return;
    for (const name of ['LSlideWall', 'RSlideWall']) this.named(name).active = false;
    this.named('glimmer').active = things[2] !== undefined;
  }

  protected get isToolWanted(): boolean {
    const { tool } = this.story;
    return (
      tool !== undefined && this.curStep >= tool.since && (this.named('wall').active || tool.since < this.story.steps)
    );
  }
  protected override boxOf(thing: Node): Box<NodeName<S>> {
    const { tool } = this.story;
    if (thing.name !== 'moveTool' || !tool) return super.boxOf(thing);
    return {
      onto: tool.onto as NodeName<S>,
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

  protected override begin(): void {
    this.state = 'waitTouch';
    this.#putLegendAway();
    this.next();
  }
  /** It has gone when the first thing comes so far. */
  #putLegendAway(): void {
    const legend = this.dict.get('legend');
    if (legend) tween(legend).wait(LEGEND.staysFor).to(LEGEND.fades, { opacity: 0 }).set({ active: false }).start();
  }
  /** Things fall, where the stage has some, and then its wall comes. */
  protected next(): void {
    if (this.band.good + this.band.bad > 0) this.updateItem();
    else this.updateWall();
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

  protected override tipsDelete(id: TipId): void {
    if (!this.story.isToldAtOnce) super.tipsDelete(id);
  }
  protected override getData(id: TipId): TipRow | undefined {
    return super.getData(this.story.isToldAtOnce ? 1 : id);
  }

  #wayUnder(i: 1 | 2): WayTo {
    const isLeft = this.item(i).x < this.named('role').x;
    return { thing: this.named('moveRole'), gesture: isLeft ? 'left' : 'right' };
  }
  protected override wayTo(step: TipId): WayTo | undefined {
    const { tool, isToldAtOnce } = this.story;
    if (!this.named('wall').active || !(isToldAtOnce || Number(step) === this.curStep)) return super.wayTo(step);
    if (this.isRight(1)) return this.#wayUnder(1);
    if (tool && this.isToolWanted)
      return { thing: this.named('moveTool'), gesture: 'carry', onto: this.named(tool.onto) };
    return this.isRight(0) ? this.wayToItem(0) : undefined;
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
    if (isShort) this.tellMistake(`到了终点是${this._curValue}，要${goal >= from ? '' : '降到'}${goal}才行`);
    return super.finish();
  }

  /** Whoever stands for the runner in that place looks as he does by now. */
  protected async close(map: 'wonMap' | 'lostMap'): Promise<void> {
    await this.cut('map2', map, () => this.showRunner());
  }
  protected showRunner(): void {
    const { looks, isSomebodyElse } = this.story;
    for (const name of this.dict.keys()) {
      if (!/^runner[1-9]$/.test(name)) continue;
      if (!isSomebodyElse) this.copyLook('runner0' as NodeName<S>, name as NodeName<S>);
      else for (const i of looks.keys()) this.named(`${name}_${i}`).active = i === this._curLevel;
    }
  }

  protected async winAnim(): Promise<void> {
    await this.wait(0.5);
    const role = this.named('role');
    await tween(role)
      .to(OFF.seconds, { y: role.y + OFF.up, scaleX: 0, scaleY: 0 })
      .start()
      .done();
    await this.close('wonMap');
    await this.tell('won', 'won_2', 'won_3', 'won_4');
    return this.win(0.5);
  }
  /** Some are lost on the road, in the middle of it. */
  protected async loseAnim(): Promise<void> {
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
    this.updateWall();
  }
}
