import type { Node } from '../../engine/node.ts';
import type { NodeName, Scene } from '../common/scene.ts';
import { type Box, BoxLevel, type Use, usesOf } from './BoxLevel.ts';
import { type Cue, cuesOf, type DeedRow, type FindRow, type Hand, type OpenerRow } from './deeds.ts';
import { TAP_REACH } from './gestures.ts';
import type { WayTo } from './ways.ts';
import type { TipId, TipRow } from './ZcTipHelper.ts';

/** A row of the level's table: a step with its tip and how it is done, or what can go wrong. */
export interface StepRow extends TipRow, Partial<Omit<DeedRow, 'id'>> {
  /** Loses. */
  readonly trap?: true;
  /** Loses only before these are done. */
  readonly unless?: readonly Cue[];
  /** Possible, but not one of the steps that finish the level. */
  readonly extra?: true;
}

const BAR_WIDTH = 290;

/** What a finger does to something that stands for itself. */
function useBy<Name extends string>(hand: Hand, name: string, seconds: number): Use<Name> {
  if (hand === 'tap') return { tap: TAP_REACH };
  if (hand === 'any') return { tap: Number.POSITIVE_INFINITY };
  if (hand === 'double') return { doubleTap: name };
  return hand === 'hold' ? { hold: seconds } : { swipe: hand };
}

/**
 * A level of numbered steps: what is done, what went wrong, and the way back after a loss. Where the scene's rows tell how a step
 * is done, and what is opened and found before, the class needs no code for it.
 */
export abstract class StepLevel<S extends Scene = Scene> extends BoxLevel<S> {
  protected readonly completed = new Set<number>();
  /** A recipe: whoever does a step too early loses by it. */
  protected readonly isRecipe: boolean = false;
  /** How long a finger rests on what is to be held. */
  protected readonly holdSeconds: number = 1;
  /** What has been opened, and what can't be done any more. */
  protected readonly opened: string[] = [];
  protected readonly ended: Cue[] = [];
  /** How often the things were touched that want it several times, by their steps. */
  protected readonly touched = new Map<number, number>();
  /** What else happens with a step, where its row can't tell it. `thing` did it. */
  protected readonly deeds: { readonly [step: number]: (thing: NodeName<S>) => void | Promise<void> } = {};

  protected get rows(): readonly StepRow[] {
    return (this.table.rows ?? []) as StepRow[];
  }

  /** Ids may be written as numbers or as their digits; of several rows the last one counts. */
  protected row(id: TipId): StepRow | undefined {
    return this.rows.findLast(row => Number(row.id) === Number(id));
  }

  /** How many steps finish the level. */
  protected get stepCount(): number {
    return this.rows.filter(row => (!row.trap || row.unless) && !row.extra).length;
  }

  // ---- what the rows tell ------------------------------------------------------------------------

  get #openers(): readonly OpenerRow[] {
    return (this.table.openers ?? []) as OpenerRow[];
  }
  get #finds(): readonly FindRow[] {
    return (this.table.finds ?? []) as FindRow[];
  }

  protected isDone(...cues: readonly Cue[]): boolean {
    return cues.every(cue => (typeof cue === 'number' ? this.completed.has(cue) : this.opened.includes(cue)));
  }
  #missing(cues: readonly Cue[] = []): readonly Cue[] {
    return cues.filter(cue => !this.isDone(cue));
  }

  /** What a step is called when it is done, in the scene's things and animations. */
  protected cueOf(id: number): string {
    return `${id}`;
  }

  /** Whether a step loses, as things stand. */
  protected override isTrap(id: number): boolean {
    const { trap, unless } = this.row(id) ?? {};
    return unless ? !this.isDone(...unless) : trap === true;
  }

  protected override boxOf(node: Node): Box<NodeName<S>> {
    const own = super.boxOf(node);
    const told = [...this.#opening(node.name), ...this.#doing(node)];
    return told.length > 0 ? { ...own, uses: [...told, ...usesOf(own)] } : own;
  }

  /** Something is opened by hand, or by what is carried to it. What stays says its line each time. */
  #opening(name: string): readonly Use<NodeName<S>>[] {
    const row = this.#openers.find(one => one.name === name);
    const isOpen = this.opened.includes(name);
    if (!row || (isOpen && !(row.stays && this.table.lines?.[name]))) return [];
    const { by, onto, after, ends, stays } = row;
    const hand = by === 'carry' ? { onto: onto as NodeName<S> } : useBy<NodeName<S>>(by, name, this.holdSeconds);
    const sayAgain = () => {
      this.follow(name);
      this.tell(name);
    };
    if (isOpen) return [{ ...hand, stays, does: sayAgain }];
    const open = () => {
      this.opened.push(name);
      this.#close(ends);
      this.follow(name);
      this.tell(name);
    };
    const when = () => this.#missing(after).length === 0;
    return [
      {
        ...hand,
        ...(stays && { stays }),
        when,
        brings: [...this.#known(`after_${name}`), ...this.broughtBy(name)],
        does: open,
      },
    ];
  }

  /** The steps that a thing does: dropped somewhere, or touched as they want it. */
  #doing({ name, parent }: Node): readonly Use<NodeName<S>>[] {
    return this.rows.flatMap(row => {
      const { takes = [], by, after } = row;
      const id = Number(row.id);
      const isTouched = by && (row.of ?? [`old_${id}`]).includes(name);
      if (this.ended.includes(id) || !(isTouched || takes.some(one => one === name || one === parent?.name))) return [];
      const use = {
        id,
        when: () => this.#missing(after).every(cue => this.isRecipe && typeof cue === 'number'),
        brings: this.broughtBy(id),
        does: () => this.perform(row, name as NodeName<S>),
        ...(row.all && this.#oneOf(this.#others(name, parent, isTouched ? row.of! : takes), id, name as NodeName<S>)),
      };
      if (isTouched)
        return [{ ...useBy<NodeName<S>>(by, name, this.holdSeconds), ...use, ...this.#again(id, row.times) }];
      const places = (row.onto ?? [`area_${id}`]).filter(onto => onto !== name); // two things may go to each other
      return places.map(onto => ({ ...use, onto: onto as NodeName<S> }));
    });
  }

  /** Once more: what is touched stays for that. */
  #again(id: number, times = 0): Pick<Use, 'times' | 'each' | 'stays'> {
    if (times === 0) return {};
    const done = this.touched.get(id) ?? 0;
    const each = () => {
      this.touched.set(id, done + 1);
      if (done + 1 < times) this.tell(done === 0 ? `each_${id}` : `each_${id}_${done + 1}`);
    };
    return { times: times - done, each, stays: true };
  }

  /** Those of a heap that are still there. */
  #others(name: string, heap: Node | undefined, all: readonly string[]): readonly Node[] {
    const things = heap && all.includes(heap.name) ? heap.children : all.map(one => this.named(one));
    return things.filter(one => one.active && one.name !== name);
  }
  /**
   * The last one does the step. With any other, what is called after it comes or goes, and "each_3" is said, then "each_3_2" …
   */
  #oneOf({ length: others }: readonly Node[], id: number, name: NodeName<S>): Pick<Use, 'times' | 'each'> {
    const each = () => {
      if (others === 0) return;
      this.hide(name);
      this.follow(name);
      const times = (this.timesSaid.get(`each_${id}`) ?? 0) + 1;
      this.timesSaid.set(`each_${id}`, times);
      this.tell(times === 1 ? `each_${id}` : `each_${id}_${times}`);
    };
    return { times: others + 1, each };
  }

  /** A step is done, by this thing. */
  protected perform(row: StepRow, thing: NodeName<S>): void | Promise<void> {
    const id = Number(row.id);
    this.setShown(`area_${id}`, false);
    this.#close(row.ends);
    this.follow(this.cueOf(id));
    return this.deeds[id]?.(thing);
  }
  #close(ends: readonly Cue[] = []): void {
    for (const cue of ends) {
      this.ended.push(cue);
      this.setShown(typeof cue === 'number' ? `area_${cue}` : cue, false);
    }
  }

  /** What is seen as soon as this has happened. */
  protected broughtBy(cue: Cue): NodeName<S>[] {
    const isNew = ({ behind = [] }: Pick<DeedRow, 'behind'>) =>
      behind.includes(cue) && this.#missing(behind).every(one => one === cue);
    const steps = this.rows.filter(row => isNew(row) && !this.ended.includes(Number(row.id)));
    const parts = steps.flatMap(({ id }) => [`old_${id}`, `thing_${id}`, `area_${id}`]);
    const things = [...this.#finds, ...this.#openers].filter(row => isNew(row) && !this.ended.includes(row.name));
    return this.#known(...parts, ...things.map(({ name }) => name));
  }
  #known(...names: readonly string[]): NodeName<S>[] {
    return names.filter((name): name is NodeName<S> => this.dict.has(name));
  }

  /** The steps that a step, or an opener, waits for. */
  protected override comesFirst(step: TipId): readonly TipId[] {
    const row = this.row(step) ?? this.#openers.find(({ name }) => name === step);
    return this.#missing(row && cuesOf(row)).filter(cue => typeof cue === 'number');
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const { after = [], behind = [], unless = [], takes = [] } = this.row(step) ?? {};
    const opener = this.#missing([...after, ...behind, ...unless]).find(cue => typeof cue === 'string');
    const way = super.wayTo(step) ?? (opener ? this.wayWith(opener as NodeName<S>) : undefined);
    const found = this.#finds.filter(({ name }) => takes.includes(name)).flatMap(thing => thing.behind ?? []);
    const isInTip = (cue: Cue) => this.isDone(cue) && (typeof cue === 'string' || !this.row(cue)?.tips);
    return way && { ...way, done: [...after, ...unless, ...found].filter(isInTip).length };
  }

  /** No step is done twice. What is only a trap for who forgets something catches nobody else. */
  protected override allows({ id }: Use<NodeName<S>>): boolean {
    if (id === undefined) return true;
    const { extra, unless } = this.row(id) ?? {};
    return !this.completed.has(id) && (!extra || !unless || this.isTrap(id));
  }
  protected override missingFor({ id }: Use<NodeName<S>>): readonly TipId[] {
    return this.#missing(id === undefined ? [] : this.row(id)?.unless).filter(cue => typeof cue === 'number');
  }

  /** The tip that is wanted next, or only after all others again. */
  protected tipFirst(id: number, first = true): void {
    const ids = this.tipHelper!.idList;
    const at = ids.findIndex(one => Number(one) === id);
    if (at < 0) return;
    const [tip] = ids.splice(at, 1);
    ids.splice(first ? 0 : ids.length, 0, tip!);
  }

  // ---- mistakes ----------------------------------------------------------------------------------

  /** The tips of what is still to do. */
  protected initTips(): void {
    this.setTips(this.rows);
    for (const id of this.completed) this.tipHelper!.delete(id);
  }
  /** What the tip of a step goes by: its number, or the thing that it rings. */
  protected tipOf(id: number): TipId | Node {
    return id;
  }

  /** All that the scene has for a step. */
  protected sayStep(id: number): Promise<void> {
    return this.tell(`${id}`, `${id}_2`, `${id}_3`);
  }

  // ---- progress ----------------------------------------------------------------------------------

  /** Fills the bar above the scene, where there is one, and writes on it. */
  protected fillBar(share: number, words: string): void {
    const bar = this.dict.get('progressMask');
    if (bar) bar.width = BAR_WIDTH * Math.min(1, Math.max(0, share));
    this.setText('labProgress', words);
  }

  // ---- the course of a step ----------------------------------------------------------------------

  /** Whether touches wait while people talk. */
  protected readonly talkLocks: boolean = true;

  /** One of the steps that finish the level. */
  protected isCounted(id: number): boolean {
    const { extra, trap, unless } = this.row(id) ?? {};
    return !extra && (!trap || unless !== undefined);
  }
  /** One more of them is done: points, or a number. */
  protected count(_id: number): void {}
  /** Nothing is left to do. */
  protected get isComplete(): boolean {
    return this.completed.size >= this.stepCount;
  }
  /** Who reacts to a step, and what is said. */
  protected react(id: number): Promise<void> | void {
    return this.sayStep(id);
  }
  /** The next step, or the end. */
  protected goOn(): Promise<void> | void {
    if (this.isComplete) return this.finish();
    this.state = 'waitTouch';
  }

  /** A step is done: it counts, people react, a trap costs what the rule says, and it goes on. */
  protected async takeStep(id: number): Promise<void> {
    const isTrap = this.isTrap(id);
    this.completed.add(id);
    this.tipHelper!.delete(this.tipOf(id));
    if (this.isCounted(id)) this.count(id);
    const isDecisive = isTrap || this.isComplete;
    this.state = isDecisive ? 'over' : this.talkLocks ? 'checkWin' : 'waitTouch';
    await this.react(id);
    if (isTrap && !(await this.fallFor(id))) return;
    if (isDecisive || this.talkLocks) await this.goOn();
  }

  /** A trap loses at once, however many tries are left, unless the end judges. True while the play goes on. */
  protected async fallFor(trap: number, tip = this.row(trap)?.errorTips ?? ''): Promise<boolean> {
    if (typeof this.mistakes.rule.at !== 'number') return this.mistake(tip);
    await this.spoil(tip, [], trap);
    return false;
  }
  /** Loses at once, whatever else the rule counts or leaves to the end. */
  protected async spoil(tip: string, says: readonly string[] = [], trap?: number): Promise<void> {
    this.state = 'over';
    this.mistakes.add(tip);
    await this.tell(...says);
    await this.lose(trap);
  }

  protected override async winAnim(): Promise<void> {
    await this.tell('win', 'win2', 'win3', 'win4', 'win5');
    this.suc();
  }
  protected override async loseAnim(_trap?: number): Promise<void> {
    await this.tell('lose', 'lose2');
  }
}
