import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { stage } from '../../../engine/stage.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { TipId } from '../../level3/ZcTipHelper.ts';
import { boxForAreas, type Goal, type Goals } from '../../stagecraft/areas.ts';
import type { Box, Use } from '../../stagecraft/BoxLevel.ts';
import { followLine } from '../../stagecraft/cues.ts';
import { type Gesture, TAP_REACH } from '../../stagecraft/gestures.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { ConfigStepLevelBase } from './ConfigStepLevelBase.ts';

/** A step that is done, or an opener that is open. */
export type Cue = number | string;
export type Hand = Exclude<Gesture, 'carry'>;
interface Hidden {
  readonly behind: readonly Cue[];
}
/** What `doorScene` tells of a step, an opener, and where people go. */
export interface StepRow extends Hidden {
  readonly id: number;
  readonly takes?: string;
  readonly by?: Hand;
  readonly after: readonly Cue[];
  readonly ends: readonly Cue[];
  readonly trap?: string;
  readonly unless?: number;
  readonly atOnce?: true;
}
export interface OpenerRow extends Hidden {
  readonly name: string;
  readonly by: Gesture;
  readonly onto?: string;
  readonly after: readonly Cue[];
  readonly stays?: true;
}
export type Goes = { readonly [cue: string]: { readonly [who: string]: readonly [x: number, y: number] } };

const STROLL_SECONDS = 0.6;

/**
 * A place is made ready, in any order that its steps allow, and then somebody is let in who sees whether all is done. The scene
 * tells it all. With step 3 "old_3" gives way to "new_3", "before_3" goes and "after_3" comes, also on people, and whoever has an
 * animation "at_3" does that; "at_come" when the guest comes in, then "at_win", "at_win2" … or "at_lose" with each line.
 */
export abstract class DoorCheckLevelBase<S extends Scene = Scene> extends ConfigStepLevelBase<S> {
  /** What else there is to say of a step. */
  protected readonly goals: { readonly [area: number]: Goal<NodeName<S>> } = {};
  protected override readonly loses: Losing = { at: 1 };
  protected override readonly beginsAtOnce: boolean = true;
  /** What has been opened, and what can't be done any more. */
  protected readonly opened: string[] = [];
  protected readonly ended: Cue[] = [];
  /** Why it is lost already, though nobody says so before the end. */
  protected spoilt = '';

  // ---- the rows of the scene ---------------------------------------------------------------------

  get #steps(): readonly StepRow[] {
    return this.table.steps as readonly StepRow[];
  }
  get #openers(): readonly OpenerRow[] {
    return this.table.openers as readonly OpenerRow[];
  }
  #step(id: number): StepRow {
    return this.#steps.find(step => step.id === id)!;
  }
  /** The step that lets the visitor in; nothing where nobody comes. */
  protected get finalArea(): number | undefined {
    return (this.table.letsIn as number | false) || undefined;
  }

  protected override initNode(): void {
    super.initNode();
    for (const root of ['scene', 'gold', 'goods']) if (this.dict.has(root)) this.initNodeEvent(this.named(root));
  }

  protected override async showStartAndTalk(): Promise<void> {
    const page = this.dict.get('page_start');
    if (page) this.state = 'init';
    await this.tell('start');
    if (page) {
      await this.showCutScene(() => void (page.active = false));
      this.state = 'waitTouch';
    }
    for (const line of ['start2', 'start3']) if (this._finishSteps.length === 0) await this.tell(line);
  }

  // ---- what can be done --------------------------------------------------------------------------

  protected override boxOf(node: Node): Box<NodeName<S>> {
    const own = this.#opening(node.name) ?? this.#handiwork(node.name) ?? super.boxOf(node);
    return boxForAreas(own, node, this.named('areaRoot'), this.#goals, id => !this.isFinish(id));
  }

  get #goals(): Goals<NodeName<S>> {
    const rows = this.#steps.map(({ id, takes, by }) => {
      const thing = by ? { takes: [] } : takes ? { takes: [takes as NodeName<S>] } : {};
      return [id, { ...thing, ...this.goals[id] }] as const;
    });
    return Object.fromEntries(rows);
  }

  #opening(name: string): Box<NodeName<S>> | undefined {
    const row = this.#openers.find(one => one.name === name);
    return (
      row && {
        ...useBy<NodeName<S>>(row.by, name),
        ...(row.onto && { onto: row.onto as NodeName<S> }),
        ...(row.stays && { stays: true }),
        when: () => !this.opened.includes(name) && this.#missing(row.after).length === 0,
        brings: this.#broughtBy(name),
        does: () => this.#open(name),
      }
    );
  }

  #handiwork(name: string): Box<NodeName<S>> | undefined {
    const step = this.#steps.find(({ id, by }) => by && name === `old_${id}`);
    return (
      step && { ...useBy<NodeName<S>>(step.by!, name), id: step.id, when: () => this.named(`area_${step.id}`).active }
    );
  }

  #open(name: string): void {
    this.opened.push(name);
    this.#follow(name);
    this.tell(name);
    this.#bringToLight(name);
  }

  #isDone(cue: Cue): boolean {
    return typeof cue === 'number' ? this.isFinish(cue) : this.opened.includes(cue);
  }
  #missing(cues: readonly Cue[]): readonly Cue[] {
    return cues.filter(cue => !this.#isDone(cue));
  }

  /** What is seen, and what can be done, as soon as this has happened. */
  #broughtBy(cue: Cue): NodeName<S>[] {
    const isOver = (cues: readonly Cue[]) => this.#missing(cues).every(one => one === cue);
    const isNew = ({ behind }: Hidden) => behind.includes(cue) && isOver(behind);
    const steps = this.#steps.flatMap(step => {
      if (this.isFinish(step.id) || this.ended.includes(step.id)) return [];
      const isOpen = [...step.after, ...step.behind].includes(cue) && isOver([...step.after, ...step.behind]);
      return [...(isNew(step) ? [`old_${step.id}`, `thing_${step.id}`] : []), ...(isOpen ? [`area_${step.id}`] : [])];
    });
    const rows = [...(this.table.finds as (Hidden & { readonly name: string })[]), ...this.#openers];
    const things = rows.filter(row => isNew(row) && !this.ended.includes(row.name)).map(({ name }) => name);
    return [...steps, ...things].filter((name): name is NodeName<S> => this.dict.has(name));
  }
  #bringToLight(cue: Cue): void {
    this.show(...this.#broughtBy(cue));
  }

  /** What happens with a step, an opener or a line. */
  #follow(cue: Cue): void {
    followLine(this.dict, `${cue}`);
    for (const [who, [x, y]] of Object.entries((this.table.goes as Goes)[cue] ?? {}))
      if (this.named(who).child('text')) this.named(who).position = { x, y };
      else this.glide(who as NodeName<S>, { x, y }, STROLL_SECONDS);
  }

  // ---- steps -------------------------------------------------------------------------------------

  protected override used({ id }: Use<NodeName<S>>, thing: Node): void {
    if (this.state !== 'over') this.state = 'waitTouch';
    if (id !== undefined) this.finishArea(id, thing.name as NodeName<S>);
  }

  protected isFinish(area: number): boolean {
    return this._finishSteps.includes(area);
  }

  /** What should be ready before the visitor is let in. */
  protected get missing(): readonly number[] {
    const steps = this.#steps.filter(({ id, trap, unless }) => id !== this.finalArea && (!trap || unless));
    return steps.map(({ id }) => id).filter(id => !this.isFinish(id));
  }
  protected override missingFor({ id }: Use<NodeName<S>>): readonly number[] {
    return id !== undefined && id === this.finalArea ? this.missing : [];
  }

  protected async finishArea(id: number, thing?: NodeName<S>): Promise<void> {
    const { ends, trap, unless, atOnce } = this.#step(id);
    const { shows = [], hides = [], does } = this.goals[id] ?? {};
    const isTrapped = trap !== undefined && (unless === undefined || !this.isFinish(unless));
    this.#puff(this.named(`area_${id}`));
    this.#follow(id);
    if (id !== this.finalArea) this.#turn(id);
    this.hide(...hides);
    this.show(...shows);
    does?.(thing);
    this.finishStep(id);
    this.ended.push(...ends);
    for (const cue of ends) this.named(typeof cue === 'number' ? `area_${cue}` : cue).active = false;
    this.#bringToLight(id);
    if (isTrapped && atOnce) return void (await this.mistake(trap, [`${id}`]));
    if (isTrapped) this.tellMistake((this.spoilt ||= trap));
    const isLast = this.finalArea === undefined ? this.missing.length === 0 : id === this.finalArea;
    if (isLast) await this.#end(id);
    else await this.tell(`${id}`);
  }

  #turn(id: number): void {
    this.setShown(`old_${id}`, false);
    this.setShown(`new_${id}`, true);
  }

  /** The area is closed, and a little cloud hides how its picture changes. */
  #puff(area: Node): void {
    area.active = false;
    this.named('puff').worldPosition = area.toWorld({ x: 0, y: -area.height / 2 });
    this.dealShowPlayAnim('puff' as NodeName<S>);
  }

  // ---- what comes too early ----------------------------------------------------------------------

  protected override comesFirst(step: TipId): readonly TipId[] {
    if (step === this.finalArea) return this.missing;
    const row = this.#steps.find(({ id }) => id === step) ?? this.#openers.find(({ name }) => name === step);
    return row ? this.#missing(row.after).filter(cue => typeof cue === 'number') : super.comesFirst(step);
  }

  override refuse(thing: Node | undefined, at: Point): void {
    const early = this.hasWordFor(thing, at) ? undefined : this.#tooEarly(thing, at);
    if (early === undefined) super.refuse(thing, at);
    else this.tellEarly(early, at);
  }

  /** An opener that is still stuck, the place that a thing is for but not yet, or the door, when nothing is brought to it. */
  #tooEarly(thing: Node | undefined, at: Point): Cue | undefined {
    const opener = this.#openers.find(({ name, after }) => name === thing?.name && this.#missing(after).length > 0);
    const isFor = ({ id, takes, by }: StepRow) =>
      thing?.child('move')
        ? !by && (takes ?? 'gold') === (takes ? thing.name : thing.parent?.name)
        : by || id === this.finalArea;
    const step = this.#steps.find(row => {
      const isOpen = this.#missing(row.after).length === 0 && row.id !== this.finalArea;
      const isThere = this.#missing(row.behind).length === 0 && isAt(at, this.named(`area_${row.id}`));
      return !this.isFinish(row.id) && !isOpen && isThere && isFor(row);
    });
    return opener?.name ?? (this.comesFirst(step?.id ?? '').length > 0 ? step?.id : undefined);
  }

  // ---- the end -----------------------------------------------------------------------------------

  /** What is done while the last step's line is said still counts. */
  async #end(last: number): Promise<void> {
    if (this.table.lines?.[last]) await this.tellFor(`${last}`);
    this.state = 'over';
    this.named('msg').active = false; // what was said of the last deed is cut short
    const [missing] = this.missing;
    await this.tell('who');
    this.#turn(last);
    const why = this.spoilt || (missing === undefined ? '' : this.tipFor(missing));
    if (!why || (await this.mistake(why))) await this.finish();
  }

  protected override tipFor(area: number): string {
    return `缺少步骤：\n${this.rows.find(({ id }) => Number(id) === area)!.tips}`;
  }

  /** To the place that the scene has for the guest, if anybody comes. */
  protected async arrive(): Promise<void> {
    const guest = this.dict.get('guest');
    if (!guest || guest.active) return;
    const { x } = guest;
    guest.x = stage.width / 2 + guest.width / 2;
    guest.active = true;
    followLine(this.dict, 'come');
    await this.glide('guest' as NodeName<S>, { x }, 1);
  }

  protected override async winAnim(): Promise<void> {
    await this.arrive();
    await this.playOut('win');
    this.suc();
  }
  protected override async loseAnim(): Promise<void> {
    if (this.finalArea === undefined || this.isFinish(this.finalArea)) await this.arrive();
    await this.playOut('lose');
  }

  /** The lines "win", "win2" …, each with what happens at it. The visitor looks round before he says the first. */
  protected async playOut(end: 'win' | 'lose'): Promise<void> {
    for (let i = 1, line: string = end; this.table.lines?.[line]; line = `${end}${++i}`) {
      const page = this.dict.get(`page_${line}`);
      if (page) await this.showCutScene(() => void (page.active = true));
      this.#follow(line);
      if (i === 1) await this.wait(1);
      await this.tell(line);
    }
  }
}

/** What a finger does to something that stands for itself. */
function useBy<Name extends string>(hand: Gesture, name: string): Use<Name> {
  if (hand === 'carry') return {};
  if (hand === 'tap') return { tap: TAP_REACH };
  if (hand === 'double') return { doubleTap: name };
  return hand === 'hold' ? { hold: 1 } : { swipe: hand };
}
