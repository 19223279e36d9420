import { boxHolds, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import type { Touch } from '../../engine/touch.ts';
import type { NodeName, Scene } from '../common/scene.ts';
import { bringIntoReach, levelBox } from '../common/window.ts';
import { Boxes } from './Boxes.ts';
import { type Cue, cuesOf, type DeedRow, type FindRow, type Hand, type OpenerRow } from './deeds.ts';
import { give } from './Given.ts';
import { type Gesture, TAP_REACH } from './gestures.ts';
import { thingOn } from './LongShelf.ts';
import { touchPlace } from './reach.ts';
import { isAt } from './shapes.ts';
import { isSomebody } from './sights.ts';
import { seeAtWork, type ToolMotion, type Work } from './toolWork.ts';
import { gestureOf, type Handling, type HandlingRow, handlingFrom, type Use, usesOf } from './uses.ts';
import type { TipId, TipRow } from './ZcTipHelper.ts';
import { type LevelTable, type Move, type Telling, type WayTo, ZovivLevelBase } from './ZovivLevelBase.ts';

/** A row of the level's table: a step with its tip and how it is done, or what can go wrong. */
export interface StepRow extends TipRow, Partial<Omit<DeedRow, 'id'>> {
  /** It loses. */
  readonly trap?: true;
  /** It loses only before these are done. */
  readonly unless?: readonly Cue[];
  /** The thing stays in the hand of the person who gets it. */
  readonly given?: true;
  /** Possible, but not one of the steps that finish the level. */
  readonly extra?: true;
}

/**
 * Whether a row is one of the steps that finish the level: all but `extra` ones and traps. A trap with `unless` is a step, too.
 */
export const isStep = ({ extra, trap, unless }: Omit<StepRow, 'id'>): boolean =>
  !extra && (!trap || unless !== undefined);

export interface StepTable extends LevelTable {
  readonly rows?: readonly StepRow[];
  readonly openers?: readonly OpenerRow[];
  readonly finds?: readonly FindRow[];
  /** The handles of things that people are given: where a hand holds them, as a share of the square that they fill. */
  readonly grips?: { readonly [thing: string]: readonly [x: number, y: number] };
}

const BAR_WIDTH = 290;
/** For steps that `happen` by themselves: the time of each deed, and the most deeds that one may take. */
const [HAPPENS_SECONDS, MOST_DEEDS] = [0.5, 12];

/** The use that the word `by` of a row stands for. */
function useBy<Name extends string>(hand: Hand, name: string, seconds: number): Use<Name> {
  if (hand === 'tap') return { tap: TAP_REACH };
  if (hand === 'any') return { tap: Number.POSITIVE_INFINITY };
  if (hand === 'double') return { doubleTap: name };
  return hand === 'hold' ? { hold: seconds } : { swipe: hand };
}

/**
 * A level of numbered steps, done with boxes: things to carry, tap, swipe and hold. The scene's rows tell what they do (`deeds.ts`),
 * and the table `boxes` what rows can't say.
 */
export abstract class StepLevel<S extends Scene = Scene> extends ZovivLevelBase<S> {
  declare protected readonly table: StepTable;
  protected readonly boxes: { readonly [box in NodeName<S>]?: HandlingRow<NodeName<S>> } = {};
  /** How fast things fly home, in units a second. */
  speed = 800;
  /** A second tap within this time makes a double tap. Where a single one means something as well, that waits so long. */
  doubleTapSeconds = 0.3;
  /** A swipe goes further than this. */
  swipeReach = 30;
  /** Swipes count before the finger is lifted. */
  swipesAtOnce = false;
  /** How long and how large tools are seen at work. */
  protected readonly work: Work = { seconds: 1, scale: 1 };
  /** Nothing else can be touched while a thing flies home. */
  waitsForReturn = false;
  /** A thing for somebody's eyes has to be dropped on them. Otherwise any spot of him will do. */
  placesAreExact = false;
  readonly #things = new Boxes<NodeName<S>>(this, {
    boxOf: box => this.boxOf(box),
    isPossible: use => this.#isPossible(use),
    isHarmful: use => this.isHarmful(use),
    isToDo: ({ id }) => id === undefined || this.isTrap(id) || this.#isOpen(id),
    isEarly: (use, box) => this.#isEarly(use, box),
    comesFirst: ({ id, after = [] }) => [...after, ...(id === undefined ? [] : this.comesFirst(id).map(Number))],
    letGo: (box, touch) => this.handleTouchNode(box, touch),
    use: (box, use) => this.#use(box, use),
    back: box => this.back(box),
    lifted: box => this.lift(box),
    foretell: (box, place) => this.foretell(box, place),
  });
  /** The thing that is used now. A revive puts it back. */
  #inHand: Node | undefined;
  /** Steps that are done, well or badly. */
  protected readonly completed = new Set<number>();
  /** A recipe: a step can be done too early, and loses then. */
  protected readonly isRecipe: boolean = false;
  /** How long things have to be held. */
  protected readonly holdSeconds: number = 1;
  /** The names of openers that are open. */
  protected readonly opened: string[] = [];
  /** Steps and things that can't be used any more, as the `ends` of others say. */
  protected readonly ended: Cue[] = [];
  /** How often each deed was done that takes several `times`: by its step, or by its thing where it is no step. */
  protected readonly counts = new Map<TipId, number>();
  /** The code of steps that do more than their rows can tell. `thing` did the step. */
  protected readonly deeds: { readonly [step: number]: (thing: NodeName<S>) => void | Promise<void> } = {};

  protected get rows(): readonly StepRow[] {
    return this.table.rows ?? [];
  }

  /** Ids may be written as numbers or as their digits; of several rows the last one counts. */
  protected row(id: TipId): StepRow | undefined {
    return this.rows.findLast(row => Number(row.id) === Number(id));
  }

  /** How many steps finish the level. */
  protected get stepCount(): number {
    return this.rows.filter(isStep).length;
  }
  /** How many of them are done, well or badly. */
  protected get stepsDone(): number {
    return [...this.completed].filter(id => isStep(this.row(id) ?? {})).length;
  }

  // ---- what the rows tell ------------------------------------------------------------------------

  get #openers(): readonly OpenerRow[] {
    return this.table.openers ?? [];
  }
  get #finds(): readonly FindRow[] {
    return this.table.finds ?? [];
  }

  protected isDone(...cues: readonly Cue[]): boolean {
    return cues.every(cue => (typeof cue === 'number' ? this.completed.has(cue) : this.opened.includes(cue)));
  }
  #missing(cues: readonly Cue[] = []): readonly Cue[] {
    return cues.filter(cue => !this.isDone(cue));
  }

  /** The cue of a step: with "3" comes what is called "after_3" (`cues.ts`). */
  protected cueOf(id: number): string {
    return `${id}`;
  }

  /** Whether a step would lose now. */
  protected isTrap(id: number): boolean {
    const { trap, unless } = this.row(id) ?? {};
    return unless ? !this.isDone(...unless) : trap === true;
  }

  /** The uses of a box, from the level's table and the rows, or from its name as a family reads it. */
  protected boxOf(node: Node): Handling<NodeName<S>> {
    const own = handlingFrom((this.boxes as Record<string, HandlingRow<NodeName<S>> | undefined>)[node.name] ?? []);
    const told = [...this.#opening(node.name), ...this.#doing(node)];
    return told.length > 0 ? { ...own, uses: [...told, ...usesOf(own)] } : own;
  }

  /** The use that opens a thing, by hand or as something is carried to it. A thing that `stays` says its line again each time. */
  #opening(name: string): readonly Use<NodeName<S>>[] {
    const row = this.#openers.find(one => one.name === name);
    const isOpen = this.opened.includes(name);
    if (!row || (isOpen && !(row.stays && this.table.lines?.[name]))) return [];
    const { by, onto, after, ends, stays, works } = row;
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
    const use = { ...hand, ...(stays && { stays }), when };
    const things = [...this.#known(`after_${name}`), ...this.broughtBy(name)];
    if (!works) return [{ ...use, brings: things, does: open }];
    const work = () => this.workWith(name as NodeName<S>, onto as NodeName<S>, works);
    return [{ ...use, makes: things, does: () => work().then(open) }];
  }

  /** The uses of a thing that do steps, as the rows tell. */
  #doing({ name, parent }: Node): readonly Use<NodeName<S>>[] {
    return this.rows.flatMap(row => {
      const { takes = [], by, after } = row;
      const id = Number(row.id);
      const isTouched = by && (row.of ?? [`old_${id}`]).includes(name);
      if (this.ended.includes(id) || !(isTouched || takes.some(one => one === name || one === parent?.name))) return [];
      const use = {
        id,
        when: () => this.#missing(after).every(cue => this.isRecipe && typeof cue === 'number'),
        [row.works ? 'makes' : 'brings']: this.#isTooEarly(id) ? [] : this.broughtBy(id),
        ...(row.returns && { returns: true as const }),
        does: () => this.perform(row, name as NodeName<S>),
        ...(row.all && this.#oneOf(this.#others(name, parent, isTouched ? row.of! : takes), id, name as NodeName<S>)),
      };
      if (isTouched)
        return [
          {
            ...useBy<NodeName<S>>(by, name, this.holdSeconds),
            ...use,
            ...(row.times && { times: row.times, stays: true }),
          },
        ];
      const places = (row.onto ?? [`area_${id}`]).filter(onto => onto !== name); // two things may go to each other
      return places.map(onto => ({ ...use, onto: onto as NodeName<S> }));
    });
  }

  /** The other things of a step with `all` that are still there. They may lie in a heap, which is a group. */
  #others(name: string, heap: Node | undefined, all: readonly string[]): readonly Node[] {
    const things = heap && all.includes(heap.name) ? heap.children : all.map(one => this.named(one));
    return things.filter(one => one.active && one.name !== name);
  }
  /** The last one does the step. With any other, what is called after it comes or goes. */
  #oneOf({ length: others }: readonly Node[], id: number, name: NodeName<S>): Pick<Use, 'times' | 'each'> {
    const each = () => {
      if (others === 0) return;
      this.hide(name);
      this.follow(name);
    };
    return { times: (this.counts.get(id) ?? 0) + others + 1, each };
  }

  /** True for the last time of a deed that has to be done several times. Of step 3 the others say "each_3", "each_3_2" … */
  #isEnough({ id, times = 1, each }: Use<NodeName<S>>, { name }: Node): boolean {
    const deed = id ?? name;
    const count = (this.counts.get(deed) ?? 0) + 1;
    each?.(count);
    if (count >= times) return true;
    this.counts.set(deed, count);
    this.tell(count === 1 ? `each_${deed}` : `each_${deed}_${count}`);
    return false;
  }

  /** A step of a recipe that comes too early: it loses, and nothing else comes of it. */
  #isTooEarly(id: number): boolean {
    return this.isRecipe && this.comesFirst(id).length > 0;
  }

  protected workWith(tool: NodeName<S>, place: NodeName<S>, motion: ToolMotion): Promise<void> {
    this.playSound(`work_${motion}`);
    return seeAtWork(this.at(tool), this.at(place), motion, this.work);
  }

  /** Does a step, by this thing. The tool is seen at work before. */
  protected perform(row: StepRow, thing: NodeName<S>): void | Promise<void> {
    const { id, works, onto = [`area_${id}`] } = row;
    if (!works) return this.#done(row, thing);
    const place = onto.find(one => this.named(one).live) ?? thing;
    return this.workWith(thing, place as NodeName<S>, works).then(() => this.#done(row, thing));
  }
  #done(row: StepRow, thing: NodeName<S>): void | Promise<void> {
    const id = Number(row.id);
    if (this.#isTooEarly(id)) return;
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

  /** The things that come to light with this step or opener, as nothing else hides them any more. */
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
    const table = Object.entries(this.boxes) as [string, HandlingRow][];
    const uses = table.flatMap(([name, box]) => usesOf(box).filter(({ id = name }) => String(id) === String(step)));
    const [before = []] = uses.flatMap(({ after }) => (after ? [after] : []));
    return this.#missing([...((row && cuesOf(row)) ?? []), ...before]).filter(cue => typeof cue === 'number');
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const { after = [], behind = [], unless = [] } = this.row(step) ?? {};
    return super.wayTo(step) ?? this.#wayToOpen([...after, ...behind, ...unless]);
  }
  /** The way to the first opener that is missing, or to another one for which that waits. */
  #wayToOpen(cues: readonly Cue[] = [], before = 1): WayTo | undefined {
    const name = this.#missing(cues).find(cue => typeof cue === 'string');
    if (!name) return undefined;
    const opener = this.#openers.find(one => one.name === name);
    const way = (opener && this.#wayToOpen(cuesOf(opener), before + 1)) ?? this.wayWith(name as NodeName<S>);
    return way && { before, ...way };
  }

  /** Whether a use may still be done: no step is done twice, and an `extra` one with `unless` only while it is a trap. */
  protected allows({ id }: Use<NodeName<S>>): boolean {
    if (id === undefined) return true;
    const { extra, unless } = this.row(id) ?? {};
    return !this.completed.has(id) && (!extra || !unless || this.isTrap(id));
  }
  /** The steps that are missing when a use would lose the level only for them. */
  protected missingFor({ id }: Use<NodeName<S>>): readonly TipId[] {
    return this.#missing(id === undefined ? [] : this.row(id)?.unless).filter(cue => typeof cue === 'number');
  }

  /** Puts the tip of a step before all others, or after them. */
  protected tipFirst(id: number, first = true): void {
    const ids = this.tipHelper!.idList;
    const at = ids.findIndex(one => Number(one) === id);
    if (at < 0) return;
    const [tip] = ids.splice(at, 1);
    ids.splice(first ? 0 : ids.length, 0, tip!);
  }

  // ---- boxes -------------------------------------------------------------------------------------

  /** A finger is on one of the boxes. */
  protected get isTouched(): boolean {
    return this.#things.isTouched;
  }
  /** Whether a use would lose, or spoil something. */
  protected isHarmful(use: Use<NodeName<S>>): boolean {
    return use.harms === true || (use.id !== undefined && (this.isTrap(use.id) || this.missingFor(use).length > 0));
  }
  /** A box is about to be used; nothing has changed yet. */
  protected using(_use: Use<NodeName<S>>, _box: Node): void {}
  /** After the use of a box: a step takes its course; after anything else it is the player's turn again. */
  protected used({ id }: Use<NodeName<S>>, _box: Node): void {
    if (id === undefined) this.state = 'waitTouch';
    else this.takeStep(id);
  }

  /** Makes boxes of all things below `root` with a child "move" or "click". */
  protected initNodeEvent(root: Node): void {
    this.#things.find(root, box => this.addTouchEvent(box));
  }
  protected addTouchEvent(box: Node): void {
    this.#things.listen(box);
  }
  /** Makes one more thing a box. It belongs where it is now. */
  protected addBox(box: Node): void {
    this.#things.add(box);
    this.addTouchEvent(box);
  }
  /** The box answers no more fingers. */
  protected clearEvent(box: Node): void {
    this.#things.clear(box);
  }
  /** The thing that a touch takes: a card hands out what lies on it. Levels may hand out another one that looks the same. */
  handedOut(touched: Node): Node {
    return thingOn(touched) ?? touched;
  }
  /** A finger was lifted from a box. */
  protected handleTouchNode(box: Node, touch: Touch): void {
    this.#things.letGo(box, touch);
  }

  /** Answers a touch in vain. For a right deed that comes too early that is `tellEarly`. */
  override refuse(thing: Node | undefined, at: Point): void {
    if (thing && this.#things.isPutBack(thing, at)) return;
    const early = thing && this.#boxWith(thing) ? this.#earlyStep(thing) : this.#earlyPart(at);
    if (early !== undefined) this.tellEarly(early, at, undefined, thing);
    else if (!this.#wishesAgain(thing, at)) super.refuse(thing, at);
  }
  /** A tap on a person repeats the last wish that is still open, unless the scene has a line about him. */
  #wishesAgain(thing: Node | undefined, at: Point): boolean {
    if (!thing || !this.isHandEmpty || !isSomebody(thing)) return false;
    const open = this.#openWishes();
    const wish = [...this.timesSaid.keys()].findLast(line => open.includes(line));
    if (!wish) return false;
    if (!this.remarkOn(thing, at)) this.remark(wish);
    return true;
  }

  /**
   * The same as `#earlyStep` for a place that only marks where somebody is touched, while the scene draws him. Only if there is
   * a line for it.
   */
  #earlyPart(at: Point): TipId | undefined {
    const place = this.#things.homes.things.findLast(box => box.live && !box.child('move') && isAt(at, box));
    const step = place && this.#earlyStep(place);
    return step !== undefined && this.lineForEarly(step, this.comesFirst(step)) ? step : undefined;
  }

  /** A finger has lifted a thing. The line "lift_saw" is about that. */
  protected lift(box: Node): void {
    this.boxOf(box).lifted?.();
    this.effect('lifts');
    if (this.table.lines?.[`lift_${box.name}`]) this.remark(`lift_${box.name}`);
  }

  /** There is only harm to do with it now: somebody shakes his head, and the line "warn_saw" says why. */
  protected foretell({ name }: Node, place: Node): Promise<void> | void {
    this.moveHead('aside:no', place.worldMiddle);
    if (this.table.lines?.[`warn_${name}`]) return this.tell(`warn_${name}`); // or whoever speaks goes on
    if (this.table.lines?.[`lift_${name}`]) return Promise.resolve(); // that is the warning
  }

  /** Whether a step is still to do. Only then a try that comes too early is told so. */
  protected isToDo(id: number): boolean {
    return this.#isOpen(id);
  }
  /** Whether the tips still name it. */
  #isOpen(id: number): boolean {
    return this.tipHelper?.openSteps.some(one => Number(this.stepOf(one)) === id) === true;
  }

  /** A box itself, or the one that a thing is a part of. */
  #boxWith(thing: Node): Node | undefined {
    return [thing, thing.parent].find(node => node && this.#things.homes.has(node));
  }

  /** The step that this thing would do too early now, or the thing's own name where it does none. */
  #earlyStep(thing: Node): TipId | undefined {
    const box = this.#boxWith(thing);
    if (!box) return undefined;
    const isWaiting = (use: Use<NodeName<S>>) => !use.onto && this.#isEarly(use, box);
    const early = this.#things.earlyUse(box) ?? usesOf(this.boxOf(box)).find(isWaiting);
    return early && (early.id ?? box.name);
  }
  /**
   * Whether a use will be possible, but something else comes first. A thing that does no step and only waits for `when` needs
   * the line "not_drawer" for that.
   */
  #isEarly(use: Use<NodeName<S>>, { name }: Node): boolean {
    const { id, after } = use;
    const isNoStepYet = () => this.#missing(after).length > 0 || this.table.lines?.[`not_${name}`] !== undefined;
    return (id === undefined ? isNoStepYet() : this.isToDo(id)) && !this.#isPossible(use);
  }

  override gestureOn(thing: Node): Gesture | undefined {
    const [use] = this.#harmless(thing);
    if (use) return gestureOf(use);
    const isUseless = !usesOf(this.boxOf(thing)).some(one => this.#isPossible(one));
    return isUseless && thing.child('move') ? 'carry' : super.gestureOn(thing); // no hand leads into a trap
  }

  /** The uses of a thing that are possible now, without those that lose, and those whose gesture would meet a trap first. */
  #harmless(thing: Node, isPossible = (use: Use<NodeName<S>>) => this.#isPossible(use)): readonly Use<NodeName<S>>[] {
    const uses = usesOf(this.boxOf(thing)).filter(isPossible);
    const isFirst = (use: Use, other: Use) => !other.onto && gestureOf(use) === gestureOf(other);
    return uses.filter(
      (use, i) =>
        !uses
          .slice(0, i + 1)
          .some(one => this.isHarmful(one) && (one === use || (this.#isPossible(use) && isFirst(use, one)))),
    );
  }

  /** In the order of the table `boxes`, and then all other things. */
  protected override doable(): readonly Move[] {
    const told = Object.keys(this.boxes);
    const placeOf = ({ name }: Node) => (told.includes(name) ? told.indexOf(name) : told.length);
    const things = this.#things.homes.things.toSorted((one, other) => placeOf(one) - placeOf(other));
    const usesNow = (thing: Node) => (thing.valid ? this.#harmless(thing, use => this.#isMeantNow(use)) : []);
    return things.flatMap(thing => usesNow(thing).map(use => this.#moveWith(thing, use)));
  }

  /** All places on which something can be dropped. */
  get dropPlaces(): readonly Node[] {
    const uses = this.#things.homes.things.flatMap(thing => (thing.valid ? usesOf(this.boxOf(thing)) : []));
    return [...new Set(uses.flatMap(({ onto }) => (onto && this.dict.get(onto)) ?? []))];
  }

  /** The way to the first use of a thing that is possible now. */
  protected wayWith(name: NodeName<S>): WayTo | undefined {
    const thing = this.dict.get(name);
    const use = thing?.live && usesOf(this.boxOf(thing)).find(one => this.#isPossible(one));
    return use ? this.#moveWith(thing, use) : undefined;
  }

  #moveWith(thing: Node, use: Use<NodeName<S>>): Move {
    const onto = use.onto && this.at(use.onto);
    const isThere = thing.live && use.within !== undefined; // the place need not be seen
    const nodes = (...names: (readonly NodeName<S>[] | undefined)[]) =>
      names.flat().flatMap(name => (name ? this.at(name) : []));
    const { brings, makes, needs, behind } = use;
    const done = this.placeInTip(use, thing);
    return {
      ...{ thing, gesture: gestureOf(use), onto, step: use.id, for: [use.for ?? []].flat() },
      ...{ brings: nodes(brings, makes), hides: [...nodes(use.hides), ...(use.stays || use.returns ? [] : [thing])] },
      ...{ needs: nodes(needs).filter(one => !one.active), behind: nodes(behind).filter(one => one.active) },
      ...(isThere && { before: 0 }),
      ...(done !== undefined && { done }),
    };
  }
  /** Which of the deeds in its step's tip this use is, from 0. Only needed where several deeds do a step. */
  protected placeInTip(_use: Use<NodeName<S>>, _thing: Node): number | undefined {
    return undefined;
  }

  #isPossible(use: Use<NodeName<S>>): boolean {
    const { needs = [], behind = [] } = use;
    const isThere = (name: NodeName<S>) => this.at(name).active;
    return needs.every(isThere) && !behind.some(isThere) && this.#isMeantNow(use);
  }
  /** The same, even if things are missing that it `needs`, or lie before it. */
  #isMeantNow(use: Use<NodeName<S>>): boolean {
    return (
      use.when?.() !== false && this.#missing(use.after).length === 0 && (use.unchecked === true || this.allows(use))
    );
  }

  /** Lets a step happen by itself, with all that has to come before it. False when there is no way to it. */
  protected async happen(step: number): Promise<boolean> {
    for (let deeds = 0; deeds < MOST_DEEDS; deeds++) {
      const way = this.wayTo(step);
      const isOnWay = (one: Use<NodeName<S>>) =>
        gestureOf(one) === way!.gesture && (one.onto && this.at(one.onto)) === way!.onto;
      const use = way && this.#harmless(way.thing).find(isOnWay);
      if (!use) return false;
      const { thing, onto } = way;
      thing.active = true; // it may only come now and then
      if (onto && thing.live)
        await this.glide(thing.name as NodeName<S>, thing.parent!.toLocal(onto.worldMiddle), HAPPENS_SECONDS);
      else await this.wait(HAPPENS_SECONDS);
      await this.#use(thing, use);
      if (use.id === step) return true;
      this.state = 'checkWin';
    }
    return false;
  }

  async #use(box: Node, use: Use<NodeName<S>>): Promise<void> {
    this.answered();
    if (!this.#isEnough(use, box)) return this.playClickSound();
    if (use.id !== undefined) {
      this.#inHand = box;
      this.saveDeed();
      this.#inHand = undefined;
      if (this.isTrap(use.id) && !this.mistakes.rule.silent) this.tipHelper?.spoil();
    }
    this.using(use, box);
    const isKept = use.id !== undefined && !use.stays && this.row(use.id)?.given === true;
    if (use.onto && !use.returns) give(box, this.at(use.onto), this.scenery, isKept, this.table.grips?.[box.name]);
    if (use.returns) this.#things.flyHome(box, this.waitsForReturn && use.id === undefined);
    else if (!use.stays) box.active = false;
    this.#change(use, box);
    this.#things.release();
    this.playWorks();
    if (use.sound) this.playLevelSound(use.sound);
    const change = use.does?.();
    if (change) {
      this.state = 'checkWin';
      await change;
    }
    this.#give(use, use.makes, box);
    if (use.id !== undefined || change) this.used(use, box);
  }

  #change(use: Use<NodeName<S>>, box: Node): void {
    this.hide(...(use.hides ?? []));
    this.#give(use, use.brings, box);
  }
  #give({ onto }: Use<NodeName<S>>, things: readonly NodeName<S>[] = [], box: Node): void {
    if (things.length > 0) this.bringToLight(things, box, onto && this.at(onto));
  }
  /** Shows what a thing has uncovered, or become, perhaps with the help of a place. */
  protected bringToLight(names: readonly NodeName<S>[], _by: Node, _place?: Node): void {
    this.show(...names);
  }

  protected override moment(): () => void {
    const goBack = super.moment();
    const things = this.#things.remember(this.#inHand);
    return () => {
      goBack();
      things();
    };
  }

  // ---- home --------------------------------------------------------------------------------------

  /** How far a box is from where it belongs. */
  protected awayFromHome(box: Node): number {
    return this.#things.homes.away(box);
  }
  protected rememberHome(box: Node): void {
    this.#things.homes.add(box);
  }
  protected homeOf(box: Node): Point {
    return this.#things.homes.of(box);
  }
  /** Flies home, and looks as before. */
  protected back(box: Node): void {
    this.#things.flyHome(box);
  }
  /** Puts things back where they were at the start, after a revive. */
  protected putBack(...names: NodeName<S>[]): void {
    for (const name of names) this.#things.layDown(this.at(name));
  }
  /** The box belongs there from now on. */
  protected moveHome(box: Node, position: Point): void {
    this.#things.homes.move(box, position);
    box.active = true;
  }
  /** Leaves a box where the player has let it go, or as near to there as a finger can take it again. */
  protected leaveThere(box: Node): void {
    bringIntoReach(box);
    this.#things.homes.layBack(box); // something else may lie over it there
    if (touchPlace(box)) this.moveHome(box, box.position);
    else this.#things.flyHome(box);
  }
  /** A thing that can be carried belongs where it has glided to: let go elsewhere, it flies back there. */
  protected override async glide(
    name: NodeName<S>,
    to: Partial<Point & { angle: number }>,
    seconds?: number,
  ): Promise<void> {
    const thing = this.at(name);
    const { homes } = this.#things;
    const place = { x: to.x ?? thing.x, y: to.y ?? thing.y };
    const isSeen = boxHolds(levelBox(), thing.parent!.toWorld(place));
    const takesHome = isSeen && thing.child('move') !== undefined && homes.has(thing);
    if (takesHome) homes.expect(thing, place);
    await super.glide(name, to, seconds);
    if (takesHome && !this.isTouched) homes.put(thing);
  }
  /** Two things change places for good. */
  protected changeHomes(one: Node, other: Node, seconds = 0.4): Promise<void> {
    return this.#things.homes.exchange(one, other, seconds);
  }

  // ---- mistakes ----------------------------------------------------------------------------------

  /** Notes that a step is done. Its tip goes. */
  protected complete(id: number): void {
    this.completed.add(id);
    this.tipHelper!.delete(this.tipOf(id));
  }

  /** The tips of what is still to do. */
  protected initTips(): void {
    this.setTips(this.rows);
    for (const id of this.completed) this.tipHelper!.delete(id);
  }
  /** The key of a step's tip: its number, or the thing that it rings. */
  protected tipOf(id: number): TipId | Node {
    return id;
  }

  /** Says the lines of a step: "3", "3_2", "3_3". The next wish follows, though not after a trap. */
  protected sayStep(id: number): Promise<void> {
    return this.tell(`${id}`, `${id}_2`, `${id}_3`, ...(this.isTrap(id) ? [] : this.wishNow()));
  }

  /** The line "wish_3" of the first step that can be done now and has one that hasn't been heard. */
  protected wishNow(): readonly string[] {
    const next = this.#openWishes().find(wish => !this.timesSaid.has(wish));
    return next ? [next] : [];
  }
  #openWishes(): readonly string[] {
    if (this.state === 'over') return [];
    const canBeDone = (row: StepRow) =>
      this.isToDo(Number(row.id)) && this.#isHere(row) && this.comesFirst(row.id).length === 0;
    const wished = this.rows.filter(({ id }) => this.table.lines?.[`wish_${id}`]);
    return wished.filter(row => canBeDone(row) && this.isWished(Number(row.id))).map(({ id }) => `wish_${id}`);
  }
  /** Whether the wish makes sense by now: its step may be possible before anybody would miss it. */
  protected isWished(_step: number): boolean {
    return true;
  }
  /** Its things are in the scene of now, and can be used, though perhaps they lie in a drawer. */
  #isHere({ id, takes = [], of = [`old_${id}`] }: StepRow): boolean {
    const told = Object.entries(this.boxes as Record<string, HandlingRow>);
    const tools = told.flatMap(([name, box]) => (usesOf(box).some(use => Number(use.id) === Number(id)) ? [name] : []));
    const things = [...takes, ...of, ...tools].flatMap(name => this.dict.get(name) ?? []);
    const isUsable = (thing: Node) =>
      usesOf(this.boxOf(thing)).some(use => Number(use.id) === Number(id) && this.#isPossible(use));
    return things.length === 0 || things.some(thing => thing.parent?.live && (!thing.active || isUsable(thing)));
  }
  protected override hear(line: string): void {
    if (line.startsWith('wish_')) this.timesSaid.set(line, 1);
    super.hear(line);
  }

  // ---- steps told by their numbers ---------------------------------------------------------------

  protected tipsDelete(id: TipId): void {
    this.tipHelper!.delete(String(id));
  }

  /** The row of a step in one of the level's tables. */
  protected getLevelData<Row extends { readonly id: TipId }>(table: readonly Row[], id: TipId): Row {
    return table.find(row => String(row.id) === String(id))!;
  }

  /** Tells why a deed was wrong, from the row of its step. True while the play goes on. */
  protected wrong(step: TipId, told: Telling = []): Promise<boolean> {
    return this.mistake(this.row(step)?.errorTips ?? '', told);
  }

  // ---- looks and maps ----------------------------------------------------------------------------

  /** Gives a figure the looks of another, such as the player has made them. */
  protected copyLook(from: NodeName<S>, to: NodeName<S>): void {
    this.figure(to).look = this.figure(from).look;
  }

  /** Changes from one map to the next under the black cover, which may tell the time. `change` does what else changes there. */
  protected cut(from: string, to: string, change: () => void = () => {}, caption = ''): Promise<void> {
    const swap = () => {
      this.setShown('guideHand', false);
      this.named(from).active = false;
      this.named(to).active = true;
      change();
    };
    return this.changeScene(swap, caption ? 1 : 0, caption);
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

  /** Called when one more step is done. */
  protected score(): void {
    this.showProgress();
  }
  protected override get isComplete(): boolean {
    return this.stepCount > 0 && this.stepsDone >= this.stepCount;
  }
  /** Shows how people react to a step, and says its lines. */
  protected react(id: number): Promise<void> | void {
    return this.sayStep(id);
  }
  /** Goes on after a step: to the end, or the player may do the next one. */
  protected checkWin(): Promise<void> | void {
    if (this.isComplete) return this.finish();
    this.state = 'waitTouch';
  }

  /**
   * Runs when a step is done: it counts, people react, a trap costs what the row `loses` says, and the play goes on. `PartInfo-`,
   * `SceneScore-`, `DoorCheck-` and `AirSupplyLevelBase` have courses of their own, which share only `complete`: what changes here
   * may have to change there.
   */
  protected takeStep(id: number): Promise<void> | void {
    return this.#takeStep(id);
  }
  async #takeStep(id: number): Promise<void> {
    const isTrap = this.isTrap(id);
    this.complete(id);
    if (isStep(this.row(id) ?? {})) this.score();
    const isLast = this.isComplete;
    this.state = isLast ? 'over' : isTrap || this.talkLocks ? 'checkWin' : 'waitTouch';
    const react = () => this.react(id);
    if (!isTrap) await react();
    else if (!(await this.fallFor(id, react))) return;
    if (isLast || isTrap || this.talkLocks) await this.checkWin();
  }

  /** A trap loses at once, however many tries are left, unless the end judges. */
  protected get trapsLose(): boolean {
    return typeof this.mistakes.rule.at === 'number';
  }
  /** True while the play goes on. */
  protected async fallFor(trap: number, told: Telling = [], tip = this.row(trap)?.errorTips ?? ''): Promise<boolean> {
    if (!this.trapsLose) return this.mistake(tip, told);
    await this.spoil(tip, told, trap);
    return false;
  }
  /** Loses at once, whatever the row `loses` says. */
  protected async spoil(tip: string, told: Telling = [], trap?: number): Promise<void> {
    this.mistakes.add(tip);
    await this.lose(trap, told);
  }
}
