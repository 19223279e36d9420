import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { LineName, NodeName, Scene } from '../../common/scene.ts';
import { isBeside } from '../../common/window.ts';
import {
  type EventRules,
  type EventTable,
  RegisterEventLevelBase,
} from '../../level/eventScene/RegisterEventLevelBase.ts';
import { actMeanwhile, changeScenery } from '../../stagecraft/cues.ts';
import { TAP_REACH } from '../../stagecraft/gestures.ts';
import { LongShelf } from '../../stagecraft/LongShelf.ts';
import { isStep, type StepRow } from '../../stagecraft/StepLevel.ts';
import { corrected, overdue } from '../../stagecraft/tipWords.ts';
import type { Work } from '../../stagecraft/toolWork.ts';
import { type Handling, type Use, usesOf } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { Telling, WayTo } from '../../stagecraft/ZovivLevelBase.ts';

interface JobRow extends StepRow {
  readonly atOnce?: true;
  readonly wrongly?: number;
}
/** A thermometer, "degrees", and what each step adds to it. */
interface Gauge {
  readonly from: number;
  readonly by: number;
  readonly unit: string;
}
/** Two tools that make a third when one is dropped on the other. */
interface Mixture {
  readonly of: readonly [string, string];
  readonly makes: string;
  readonly ends: readonly number[];
}
/** How a job is done, where that is not as usual. */
export interface JobRules extends Pick<EventRules, 'last' | 'inTableOrder'> {
  /** The words "degrees" of the scene show this, and each step adds to it. */
  readonly gauge?: Gauge;
  /** So near to the middle of its place a tool has to be let go; usually anywhere on whoever has that place will do. */
  readonly reach?: number;
  /** The time begins with the first step. */
  readonly timeWaits?: true;
  /** With these lines the endings cut to another picture: "page0", where there is one. What comes before them is said at work. */
  readonly judged?: readonly string[];
}
export interface JobTable extends EventTable, JobRules {
  readonly mixes: readonly Mixture[];
}

/** Letters after the number for changes in several places: "after_4", "after_4b", "after_4c". */
const LETTERS = ['b', 'c', 'd'] as const;
/** A thing let go so far above the shelf was meant for something. */
const ABOVE_SHELF = 100;

/**
 * A job that is done with tools from a shelf, and told by its scene alone. A tool works where it is let go, and goes back to the
 * shelf as long as it is wanted again; what was mixed is mixed anew. Whoever has an animation "while_each" does it while a step is talked about. "from4to6" is
 * there from step 4 until step 6.
 *
 * A wrong order is accepted, and ruins the work: a step that is done `unless` others are, loses, and the line "no_3" says what is
 * wrong without step 3. So does a step 4 that `ends` one that should have come before it, with the
 * line "ends_4", "no_3" or "ends". Whoever is nearest shakes his head when a tool is lifted that can
 * only do harm now. Where the scene's rule counts tries, a thing that has to fly home costs one, and
 * what was ruined is told when all else is done. The line "warn_saw" is said when a saw is lifted that would spoil something
 * now; whoever has an animation "while_warn" does it meanwhile.
 */
export class StepGateListLevelBase<S extends Scene = Scene> extends RegisterEventLevelBase<S> {
  declare protected readonly table: JobTable;
  override doubleTapSeconds = 0.25;
  override swipeReach = 20;
  override swipesAtOnce = false;
  /** On the shelf a tool is smaller than at work. */
  protected override readonly work: Work = { seconds: 0.65, scale: 1.45 };
  /** The first step that made another one impossible, and what the player reads of it. */
  protected ruinedBy = 0;
  protected ruinTip: string | undefined;
  /** The reading of the thermometer. */
  protected degrees = 0;
  protected override get offer(): string {
    return '点击复活按钮恢复到错误操作前';
  }

  /** With the option `timeWaits` the time begins with the first thing that is used. */
  get isUntried(): boolean {
    return this.table.timeWaits === true && this.completed.size === 0;
  }

  protected override initNode(): void {
    for (const { of, makes, ends } of this.table.mixes)
      for (const [one, other] of [of, of.toReversed()] as [NodeName<S>, NodeName<S>][])
        if (this.canMix(one)) Object.assign(this.boxes, { [one]: this.#mixed(other, makes as NodeName<S>, ends) });
    this.#measure(this.table.gauge?.from ?? 0);
    super.initNode();
  }

  /** Whichever of two tools is dropped on the other makes the mixture. */
  protected canMix(_dropped: NodeName<S>): boolean {
    return true;
  }

  protected override get sideBySide() {
    const mixtures = this.table.mixes;
    return mixtures.map(({ of: [one, other], makes }) => [one, makes, other]);
  }
  #measure(change: number): void {
    this.degrees += change;
    this.setText('degrees', `${this.degrees}${this.table.gauge?.unit}`);
  }

  /** On "page0" it is said what is wanted, and after a cut, at work, what else there is to know. */
  protected override async opening(): Promise<void> {
    this.#turnTo('page0');
    await this.tell('start', 'start2', 'start3', 'start4');
    if (this.dict.has('page0')) await this.changeScene(() => this.#turnTo('maskNode'));
    await this.tell('begin', 'begin2');
  }
  #turnTo(page: 'page0' | 'maskNode'): void {
    if (!this.dict.has('page0')) return;
    for (const name of ['page0', 'maskNode']) this.setShown(name, name === page);
  }

  #mixed(other: NodeName<S>, makes: NodeName<S>, ends: readonly number[]): Use<NodeName<S>> {
    const mix = () => {
      this.ended.push(...ends);
      this.hide(other);
      const said = this.tell(makes);
      return this.#ruins({ ends }) ? said : undefined;
    };
    return { onto: other, brings: [makes], does: mix };
  }

  /** A word about a tool may be a clue: nobody answers before it can have been read. */
  protected override lift(tool: Node): void {
    super.lift(tool);
    if (this.table.lines?.[`lift_${tool.name}`]) this.letRead();
  }
  protected override foretell(tool: Node, place: Node): Promise<void> | void {
    const warning = super.foretell(tool, place);
    if (!this.table.lines?.[`warn_${tool.name}`]) return warning;
    const end = actMeanwhile(this.dict, 'while_warn');
    return warning?.then(() => end?.());
  }

  /** Where the scene names a `reach`, a tool is for its very place, and not for whoever has that. */
  protected override boxOf(thing: Node): Handling<NodeName<S>> {
    const box = super.boxOf(thing);
    const within = this.table.reach;
    return within ? { ...box, uses: usesOf(box).map(use => (use.onto ? { ...use, within } : use)) } : box;
  }

  protected override async perform(row: JobRow, thing: NodeName<S>): Promise<void> {
    await super.perform(row, thing);
    if (row.takes) this.#putAway(row, thing);
  }

  #putAway({ id, ends = [] }: JobRow, name: NodeName<S>): void {
    const tool = this.at(name);
    const mixtures = this.table.mixes;
    const uses = [name, ...mixtures.flatMap(({ of, makes }) => (of.includes(name) ? makes : []))];
    const isWanted = (row: StepRow) =>
      row.takes?.some(one => uses.includes(one as NodeName<S>)) &&
      !row.trap &&
      !row.extra &&
      ![id, ...ends].map(Number).includes(Number(row.id)) &&
      this.#isOpen(row);
    if (!this.rows.some(isWanted)) return;
    this.putBack(name);
    const parts = mixtures.find(({ makes }) => makes === name)?.of;
    if (!parts) return;
    tool.active = false; // until it is mixed anew
    for (const part of parts) this.putBack(part as NodeName<S>);
  }

  protected override used(use: Use<NodeName<S>>): void {
    super.used(use);
    for (const letter of LETTERS) changeScenery(this.dict, `${use.id}${letter}`);
    for (const [name, node] of this.dict) {
      const [, from, to] = /^from(\d+)to(\d+)/.exec(name) ?? [];
      if (Number(from) === use.id) node.active = true;
      if (Number(to) === use.id) node.active = false;
    }
    const result = this.dict.get(`after_${use.id}`);
    if (!result?.live) return;
    const { scaleX, scaleY } = result;
    const small = { scaleX: scaleX * 0.7, scaleY: scaleY * 0.7 };
    tween(result).set(small).to(0.25, { scaleX, scaleY }, 'backOut').start();
  }

  // ---- what ruins the work -----------------------------------------------------------------------

  /** Neither done nor impossible. */
  #isOpen({ id }: StepRow): boolean {
    return !this.completed.has(Number(id)) && !this.#isImpossible(Number(id));
  }
  #isImpossible(id: number): boolean {
    const waitsFor = (cue: number | string) =>
      typeof cue === 'number' && !this.completed.has(cue) && this.#isImpossible(cue);
    return this.ended.includes(id) || (this.row(id)?.after ?? []).some(waitsFor);
  }
  /** All that belongs to the job and has not been done. */
  get #rest(): readonly number[] {
    return this.rows.filter(row => isStep(row) && !this.completed.has(Number(row.id))).map(({ id }) => Number(id));
  }

  #missing(id: TipId): readonly number[] {
    if (Number(id) === this.table.last) return this.#rest.filter(one => one !== Number(id));
    return (this.row(id)?.unless ?? []).filter(one => typeof one === 'number').filter(one => !this.completed.has(one));
  }

  protected override comesFirst(step: TipId): readonly TipId[] {
    return [...super.comesFirst(step), ...this.#missing(step)];
  }
  protected override missingFor(use: Use<NodeName<S>>): readonly TipId[] {
    return [...super.missingFor(use), ...this.#missing(use.id ?? 0)];
  }

  /** The reason that the player reads when a step has made others impossible. */
  protected whyRuined(id: number): string | undefined {
    return this.row(id)?.errorTips;
  }

  /** Whether a step makes others impossible that should have been done. */
  #ruins({ ends = [] }: Pick<StepRow, 'ends'>): boolean {
    return ends.some(one => typeof one === 'number' && this.#rest.includes(one));
  }
  #beforeRuin: (() => void) | undefined;
  protected override using(use: Use<NodeName<S>>, box: Node): void {
    super.using(use, box);
    const row = use.id === undefined ? undefined : this.row(use.id);
    if (this.#beforeRuin || !row || !this.#ruins(row) || !this.mistakes.rule.back) return;
    const goBack = this.moment();
    this.#beforeRuin = () => {
      goBack();
      if (box.child('move')) this.putBack(box.name as NodeName<S>);
      this.#beforeRuin = undefined;
    };
  }
  /** A revive leads to where nothing was ruined yet. */
  protected override spoil(tip: string, told?: Telling): Promise<void> {
    if (this.#beforeRuin) this.mistakes.begins(this.#beforeRuin);
    actMeanwhile(this.dict, 'at_lose'); // whatever the step would have made them do
    const reason = this.ruinTip ?? tip;
    if (reason) this.tellMistake(reason);
    return super.spoil(reason, told);
  }

  protected override isHarmful(use: Use<NodeName<S>>): boolean {
    if (use.id !== undefined) return super.isHarmful(use) || this.#ruins(this.row(use.id)!);
    const mixtures = this.table.mixes;
    return mixtures.some(one => use.brings?.includes(one.makes as NodeName<S>) && this.#ruins(one));
  }

  protected override async takeStep(id: number): Promise<void> {
    const row = this.row(id) as JobRow;
    const missing = this.#missing(id);
    const tip = row.errorTips ?? corrected(this.row(missing[0] ?? id)!.tips, { after: '：' });
    const isLast = id === this.table.last;
    const usual = row.extra || row.trap ? 0 : (this.table.gauge?.by ?? 0);
    this.#measure((this.isTrap(id) ? row.wrongly : undefined) ?? usual);
    if (!this.ruinedBy && this.#ruins(row)) {
      this.ruinedBy = id;
      this.ruinTip = this.whyRuined(id);
    }
    if (row.trap && row.atOnce) return this.spoil(tip, [`${id}`, `${id}_2`]);
    if (missing.length > 0 && (isLast || row.atOnce || typeof this.mistakes.rule.at === 'number')) {
      const line = (isLast && this.#wordOnRuin) || this.lineForEarly(id, missing);
      return this.spoil(tip, line ? [line] : []);
    }
    if (missing.length > 0) await this.mistake(tip); // the end tells
    await super.takeStep(id);
  }

  /** Tells players at once when they can't win any more. With tries left they go on until nothing can leave the shelves. */
  protected override checkWin(): void {
    const rest = this.#rest;
    const lost = rest.find(id => this.#isImpossible(id));
    const goesOn = this.#hasTries && this.rows.some(row => this.#isWithinReach(row));
    const isHopeless = lost !== undefined && rest.every(id => this.#isImpossible(id));
    if (isHopeless && goesOn) this.tellMistake(this.#whyLost(lost));
    if (lost !== undefined && !goesOn) this.#giveUp(lost);
    else super.checkWin();
  }
  #whyLost(lost: number): string {
    return this.ruinTip ?? overdue(this.row(lost)!.tips);
  }
  protected override wayTo(step: TipId): WayTo | undefined {
    return this.#isImpossible(Number(step)) ? undefined : super.wayTo(step);
  }
  /** Something is still there that can do it, now or after others. */
  #isWithinReach({ id, takes = [], after = [] }: StepRow): boolean {
    const isDone = (step: number | string) => typeof step !== 'number' || this.completed.has(step);
    const isThere = takes.length === 0 || takes.some(name => this.dict.get(name)?.live);
    const canCome = (step: number | string) => isDone(step) || this.#isWithinReach(this.row(Number(step))!);
    return !isDone(Number(id)) && !this.ended.includes(Number(id)) && isThere && after.every(canCome);
  }
  #giveUp(lost: number): void {
    const line = this.#wordOnRuin ?? (this.table.lines?.[`no_${lost}`] ? `no_${lost}` : 'ends');
    this.spoil(this.#whyLost(lost), [line]);
  }
  get #wordOnRuin(): string | undefined {
    const line = `ends_${this.ruinedBy}`;
    return this.table.lines?.[line] && line;
  }
  get #hasTries(): boolean {
    return Number(this.mistakes.rule.at) > 1;
  }

  // ---- endings -------------------------------------------------------------------------------------

  /** A `judged` line begins with a cut, under which everybody becomes as that line finds him. */
  protected override async speak(...names: LineName<S>[]): Promise<void> {
    const cut = names.findIndex(name => this.table.judged?.includes(name));
    if (cut < 0) return super.speak(...names);
    if (cut > 0) await super.speak(...names.slice(0, cut));
    await this.changeScene(() => {
      this.#turnTo('page0');
      this.follow(names[cut]!);
    });
    await super.speak(...names.slice(cut));
  }

  protected override async winAnim(): Promise<void> {
    this.#closeShelf();
    await super.winAnim();
  }
  protected override async loseAnim(mistake?: number): Promise<void> {
    this.#closeShelf();
    await super.loseAnim(mistake);
  }
  #closeShelf(): void {
    if (this.table.judged) this.setShown('tools', false);
  }

  // ---- tries ---------------------------------------------------------------------------------------

  /** Whether it is a mistake to let a thing go there, where nobody wants it. Close to its shelf it is only put back. */
  protected isMistake(thing: Node): boolean {
    return !thing.closest(LongShelf) || thing.y - this.homeOf(thing).y > ABOVE_SHELF;
  }

  protected override back(thing: Node): void {
    const isCarried = this.awayFromHome(thing) > TAP_REACH && !(this.touchedAt && isBeside(this.touchedAt));
    const isWrong = this.#hasTries && isCarried && this.isMistake(thing);
    super.back(thing);
    if (isWrong) this.#miss(thing);
  }

  async #miss(thing: Node): Promise<void> {
    this.mark(false, thing);
    this.saveDeed();
    if (await this.mistake('您的错误次数已用完')) this.refuse(thing, thing.worldMiddle);
  }

  // ---- what comes too early ------------------------------------------------------------------------

  /** Where much is missing, the word and the sign are about what can be done now. */
  protected override tellEarly(step: TipId, at: Point, before = this.comesFirst(step), thing?: Node): void {
    super.tellEarly(step, at, this.#chain(before, true), thing); // nobody is led to what would spoil something
  }

  protected override lineForEarly(step: TipId, before: readonly TipId[]): string | undefined {
    for (const id of before.length > 1 ? before : this.#chain(before)) {
      const line = super.lineForEarly(step, [id]);
      if (line) return line;
    }
    return super.lineForEarly(step, []);
  }

  /** Steps that lead to the first of these, beginning with one that can be done now. */
  #chain([first]: readonly TipId[], spares = false): readonly TipId[] {
    if (first === undefined) return [];
    const ends = spares ? (this.row(first)?.ends ?? []).map(Number) : [];
    const spared = ends.filter(id => this.#rest.includes(id) && !this.#isImpossible(id));
    return [...this.#chain([...this.comesFirst(first), ...spared], spares), first];
  }

  /** What is said of step 8 when step 10 came before it, where its own line would be wrong: "8_after_10". */
  #lineWhenLate(id: number): LineName<S> | undefined {
    const lines = Object.keys(this.table.lines ?? {}) as LineName<S>[];
    return lines.find(line => {
      const [, step, before] = /^(\d+)_after_(\d+)$/.exec(line) ?? [];
      return Number(step) === id && this.completed.has(Number(before));
    });
  }

  /** A step that loses at once pleases nobody. */
  protected override async sayStep(id: number): Promise<void> {
    const losesNow = this.isTrap(id) && typeof this.mistakes.rule.at === 'number';
    const end = actMeanwhile(this.dict, `while_${id}`, losesNow ? 'at_lose' : 'while_each');
    const late = this.#lineWhenLate(id);
    await (late ? this.speak(late) : super.sayStep(id));
    end();
  }
}
