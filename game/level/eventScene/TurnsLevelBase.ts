import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { fisherYatesShuffle } from '../../common/LevelUtil.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { TAP_REACH } from '../../stagecraft/gestures.ts';
import type { Handling, Use } from '../../stagecraft/uses.ts';
import { beforehand, type Move, type WayTo, wayAmong } from '../../stagecraft/ways.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import { type EventTable, RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** The person whose turn it is, where that belongs, and the step that has to show it first. */
interface TurnRow {
  readonly id: number;
  readonly to: string;
  readonly test?: number;
}
export interface TurnsTable extends EventTable {
  readonly turns: readonly TurnRow[];
}

/**
 * Things or people come one after the other, and each belongs to one of several places: carry it there, or tap the place.
 * The line "ask3" comes with the third and stays until it is answered. A wrong place has its say, "miss3_door" or "miss_door".
 * Where the end judges, whatever goes there stays there; otherwise it comes back.
 */
export abstract class TurnsLevelBase<S extends Scene = Scene> extends RegisterEventLevelBase<S> {
  declare protected readonly table: TurnsTable;
  override swipeReach = 30;
  override swipesAtOnce = false;
  /** Where things can go. */
  protected abstract readonly places: readonly NodeName<S>[];
  protected readonly shuffles: boolean = false;
  /** A tap on a place sends there whatever has come. */
  protected readonly tapsPlaces: boolean = true;
  turns: TurnRow[] = [];
  /** From 0 on. */
  curStep = 0;
  /** The wrong place to which somebody was sent who stays there. */
  strayedTo = '';

  protected get turn(): TurnRow {
    return this.turns[this.curStep]!;
  }
  protected get comer(): NodeName<S> {
    return `come${this.turn.id}` as NodeName<S>;
  }
  override meantFor(thing: Node): string {
    return this.places.includes(thing.name as NodeName<S>) ? `${this.curStep}` : '';
  }

  protected override initNode(): void {
    const turns = [...this.table.turns];
    this.turns = this.shuffles ? fisherYatesShuffle(turns) : turns;
    super.initNode();
  }

  protected override async opening(): Promise<void> {
    await super.opening();
    await this.come();
  }

  /** Counts whatever has found a place, be it right or wrong. */
  protected override showProgress(): void {
    super.showProgress();
    const placed = this.turns.filter(({ id }) => this.completed.has(id)).length;
    this.setText('progressText', `(${placed}/${this.turns.length})`);
  }

  // ---- who comes ---------------------------------------------------------------------------------

  protected async come(): Promise<void> {
    await this.enter();
    this.tipFirst(this.turn.id);
    this.tell(this.question);
  }

  /** Things pop up. Whoever walks in speaks when he is there. */
  protected enter(): void | Promise<void> {
    const node = this.at(this.comer);
    const size = node.scaleX;
    Object.assign(node, { active: true, scale: size * 0.85 });
    tween(node).to(0.3, { scaleX: size, scaleY: size }, 'backOut').start();
  }

  protected override get question() {
    return `ask${this.turn.id}`;
  }

  // ---- where it goes -----------------------------------------------------------------------------

  /** Whether it can be told by now. */
  protected get isClear(): boolean {
    return !this.turn.test || this.completed.has(this.turn.test);
  }

  protected override boxOf(node: Node): Handling<NodeName<S>> {
    const isPlace = this.places.includes(node.name as NodeName<S>);
    if (isPlace ? !this.tapsPlaces : !/^come\d/.test(node.name)) return super.boxOf(node);
    const use = (place: NodeName<S>): Use<NodeName<S>> => {
      const how = isPlace ? { tap: TAP_REACH, stays: true as const } : { onto: place };
      if (!this.isClear) return { ...how, stays: true, does: () => this.#wait() };
      if (place === this.turn.to) return { ...how, id: this.turn.id, does: () => this.arrive() };
      if (this.#isFinal) return { ...how, id: this.turn.id, harms: true, does: () => this.arrive(place) };
      return { ...how, stays: true, harms: true, does: () => this.miss(place) };
    };
    return { uses: isPlace ? [use(node.name as NodeName<S>)] : this.places.map(use) };
  }

  protected override allows(use: Use<NodeName<S>>): boolean {
    const isTurn = this.turns.some(({ id }) => id === use.id);
    return super.allows(use) && (!isTurn || use.id === this.turn.id);
  }

  get #isFinal(): boolean {
    return this.mistakes.rule.at === 'end';
  }

  /** The mark comes where it lay, and hides nobody who speaks. Where the end judges, nobody knows yet. */
  protected arrive(strayedTo = ''): void | Promise<void> {
    this.strayedTo = strayedTo;
    this.putBack(this.comer);
    if (!this.#isFinal) this.verdict(true, this.at(this.comer));
    this.at(this.comer).active = false;
  }

  /** Nobody has what went to somebody else: "after_3" doesn't come. */
  protected override used(use: Use<NodeName<S>>): void {
    if (this.strayedTo && use.id === this.turn.id) this.takeStep(use.id);
    else super.used(use);
  }
  protected override sayStep(id: number): Promise<void> {
    return this.strayedTo && id === this.turn.id ? this.#complain(this.strayedTo) : super.sayStep(id);
  }

  /** Before the test neither place says whether it is the right one. */
  #wait(): void {
    this.putBack(this.comer);
    this.tellEarly(this.turn.id, this.at(this.comer).worldMiddle);
  }

  protected miss(place: NodeName<S>): Promise<void> {
    this.putBack(this.comer);
    this.saveDeed();
    this.verdict(false, this.at(this.comer));
    return this.#complain(place);
  }

  #complain(place: string): Promise<void> {
    const own = `miss${this.turn.id}_${place}`;
    return this.missed(this.table.lines?.[own] ? own : `miss_${place}`, this.turn.id);
  }

  protected override async checkWin(): Promise<void> {
    if (this.isComplete) return super.checkWin();
    if (this.completed.has(this.turn.id)) {
      this.curStep++;
      await this.come();
    }
    this.state = 'waitTouch';
  }

  // ---- help --------------------------------------------------------------------------------------

  protected override comesFirst(step: TipId): readonly TipId[] {
    return Number(step) === this.turn.id && !this.isClear ? [this.turn.test!] : [];
  }
  protected override wayTo(step: TipId): WayTo | undefined {
    const [first] = this.comesFirst(step);
    if (first !== undefined) return beforehand(super.wayTo(first));
    if (!this.turns.some(({ id }) => id === Number(step))) return super.wayTo(step);
    if (Number(step) !== this.turn.id) return undefined;
    const [comer, place] = [this.at(this.comer), this.named(this.turn.to)];
    const deed = comer.child('move')
      ? ({ thing: comer, gesture: 'carry', onto: place } as const)
      : ({ thing: place, gesture: 'tap' } as const);
    const way: Move = { ...deed, step, brings: [], hides: [] };
    return wayAmong([...this.doable(), way], one => one === way);
  }
}
