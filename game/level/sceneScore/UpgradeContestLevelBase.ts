import { distance, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { TAP_REACH } from '../../stagecraft/gestures.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import type { StepRow, StepTable } from '../../stagecraft/StepLevel.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type { Handling, Use } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

const POINTS = 10;
const BAR_WIDTH = 224;
const BUTTON_REACH = 30;
const SIDES = ['left', 'right'] as const;
export type Side = (typeof SIDES)[number];
const BUTTONS = { left: 'btnLeft', right: 'btnRight' } as const;
const SHOWS = { left: 101, right: 102 } as const;
/** The step that brings the last thing to spend. */
const FOUND = 100;
const TOO_MUCH = { left: 103, right: 104 } as const;
const OTHER = { left: 'right', right: 'left' } as const;

interface Row extends StepRow {
  readonly side?: Side;
  readonly betters?: string;
}

/** The end of a side that got its share, more, or less, or that has it all and isn't ready. "won_left" is its line. */
export type End = 'won' | 'lost' | 'few' | 'plain';

export interface ContestTable extends StepTable {
  /** Things to spend on each side. */
  readonly wants: number;
  /**
   * A thing with its last look takes no more: those named, or all. Then there are more looks than a side wants, so that it is the
   * sum that counts. Anything else takes one more than is good for it, and shows that.
   */
  readonly limits?: true | readonly string[];
}

/**
 * Two sides get better with the things of a tray, and both want the same. Whatever these are spent on shows its next look, and
 * takes one more than is good for it, unless it has `limits`. When
 * nothing is left, a button on each side shows what has become of it.
 */
export class UpgradeContestLevelBase<S extends Scene = Scene> extends SceneScoreLevelBase<S> {
  declare protected readonly table: ContestTable;
  protected override readonly loses: Losing = { at: 'score' };
  /** Other changes with a step. */
  protected readonly changes: { readonly [step: number]: () => void } = {};
  /** Other changes to somebody who has got one too many. */
  protected readonly excess: { readonly [who: string]: () => void } = {};
  /** Steps that have to wait: "not_3" says for what. */
  protected readonly waits: { readonly [step: number]: () => boolean } = {};
  /** Things that have got one too many. */
  protected readonly overdone: string[] = [];
  protected areSpent = false;
  /** What has become of both is told one after the other, however fast the buttons are pressed. */
  #telling = Promise.resolve();
  readonly told = new Set<Side>();

  /** The share of each side. */
  protected get wants(): number {
    return this.table.wants * POINTS;
  }
  /** Whatever is spent counts, also on who has enough. */
  protected override get stepCount(): number {
    return 2 * this.table.wants;
  }
  protected override get stepsDone(): number {
    return this.#upgrades.filter(({ id }) => this.isDone(Number(id))).length + this.overdone.length;
  }
  get #upgrades(): readonly Row[] {
    return (this.rows as readonly Row[]).filter(row => row.betters);
  }
  protected pointsOf(side: Side): number {
    const rows = this.#upgrades.filter(row => row.side === side);
    const more = this.overdone.filter(name => rows.some(({ betters }) => betters === name));
    return POINTS * (rows.filter(row => this.isDone(Number(row.id))).length + more.length);
  }

  override onLoad(): void {
    super.onLoad();
    if (this.dict.has('scene1')) this.enterRoom(false);
  }
  /** A story that begins in "scene1" comes to the two sides only then. */
  protected enterRoom(isThere = true): void {
    this.setShown('scene1', !isThere);
    for (const part of ['border', 'mask_left', 'mask_right', 'shelf', 'moneyLayer', 'progress'])
      this.setShown(part, isThere);
  }

  /** Each side has things of its own to touch. */
  protected override initLevelNode(): void {
    for (const side of SIDES) this.initNodeEvent(this.named(`mask_${side}`));
  }
  protected override opening(): Promise<void> {
    return this.tell('10001', '10002');
  }

  // ---- things to spend ---------------------------------------------------------------------------

  protected override boxOf(node: Node): Handling<NodeName<S>> {
    const side = SIDES.find(one => BUTTONS[one] === node.name);
    if (side) return this.#useOf(SHOWS[side], { tap: BUTTON_REACH });
    if (node.parent?.name !== 'moneyLayer') return super.boxOf(node);
    const places = new Set(this.#upgrades.map(row => row.betters as NodeName<S>));
    const beyond = TAP_REACH; // some lie close below what they can better
    return { uses: [...places].flatMap(onto => this.#usesOn(onto).map(use => ({ ...use, beyond }))) };
  }

  #usesOn(onto: NodeName<S>): Use<NodeName<S>>[] {
    const next = this.#upgrades.find(row => row.betters === onto && !this.isDone(Number(row.id)));
    if (next) return [this.#useOf(Number(next.id), { onto })];
    return this.#isFull(onto as string) ? [] : [{ onto, does: () => this.#overdo(onto as string) }];
  }
  #isFull(name: string): boolean {
    const isDone = this.#upgrades.every(({ id, betters }) => betters !== name || this.isDone(Number(id)));
    const { limits = [] } = this.table;
    return isDone && (limits === true || limits.includes(name) || this.overdone.includes(name));
  }

  /** The nearest of the things that lie there has enough. */
  #isOnFull(at: Point): boolean {
    const there = this.#upgrades.map(({ betters }) => this.named(betters!)).filter(thing => isAt(at, thing));
    const away = (thing: Node) => distance(at, thing.worldMiddle);
    const [nearest] = there.toSorted((one, other) => away(one) - away(other));
    return nearest !== undefined && this.#isFull(nearest.name);
  }
  /** Whoever stands behind something that has enough doesn't get what was let go on it. */
  protected override handleTouchNode(box: Node, touch: Touch): void {
    if (box.parent?.name === 'moneyLayer' && this.#isOnFull(touch.at)) this.back(box);
    else super.handleTouchNode(box, touch);
  }
  override refuse(thing: Node | undefined, at: Point): void {
    const isSpent = thing?.parent?.name === 'moneyLayer';
    if (isSpent && this.table.lines?.full && this.#isOnFull(at)) this.tell('full');
    else super.refuse(thing, at);
  }
  #useOf(id: number, gesture: Use<NodeName<S>>): Use<NodeName<S>> {
    return { ...gesture, id, ...(this.waits[id] && { when: this.waits[id] }) };
  }

  /** A thing without a tip of its own is spent as well, on both alike. */
  protected override get extraTip() {
    const isOpen = ({ id, side }: Row) => side && this.tipHelper?.openSteps.includes(id);
    if (this.areSpent || this.#upgrades.some(isOpen)) return undefined;
    const side = SIDES.find(one => this.pointsOf(one) < this.wants);
    const next = this.#upgrades.find(row => row.side === side && !this.isDone(Number(row.id)));
    const thing = this.named('moneyLayer').children.find(({ active }) => active);
    if (!next || !thing) return undefined;
    const onto = this.named(next.betters!);
    return { thing, gesture: 'carry', onto, tip: '剩下的也分掉，两边要一样多' } as const;
  }

  /** The buttons come when all is spent. */
  protected override wayTo(step: TipId): WayTo | undefined {
    const side = SIDES.find(one => SHOWS[one] === Number(step));
    const button = side && this.named(BUTTONS[side]);
    return button?.live ? { thing: button, gesture: 'tap' } : super.wayTo(step);
  }

  // ---- steps -------------------------------------------------------------------------------------

  /** Nobody wishes for anything while there is nothing to give. */
  protected override isWished(): boolean {
    return !this.isTrayEmpty;
  }
  /** The last thing may still have to be found. */
  protected get isTrayEmpty(): boolean {
    return this.named('moneyLayer').children.every(({ active }) => !active);
  }
  protected get areAllSpent(): boolean {
    return this.curScore >= this.totalScore;
  }
  /** Both have been looked at. */
  protected override get isComplete(): boolean {
    return SIDES.every(side => this.completed.has(SHOWS[side]));
  }

  protected override takeStep(id: number): void {
    const { betters: onto } = this.row(id) as Row;
    const shown = SIDES.find(side => SHOWS[side] === id);
    if (shown) this.#reveal(shown);
    else if (onto) {
      this.#improve(this.named(onto));
      this.changes[id]?.();
      super.takeStep(id);
    } else {
      this.complete(id); // helps without being worth points
      this.tell(`${id}`);
    }
  }

  /** It shows that this was one too many, and so does whoever got it. */
  #overdo(name: string): void {
    const { id } = this.#upgrades.findLast(row => row.betters === name)!;
    this.overdone.push(name);
    this.#improve(this.named(name));
    this.excess[name]?.();
    this.score();
    this.tellFor(`${id}`).then(() => this.checkWin());
  }

  /** Players who ask for a tip learn what is still wanted, or that it was too much. */
  protected override score(): void {
    super.score();
    for (const { id, side } of this.#upgrades)
      if (side && this.pointsOf(side) >= this.wants) this.tipHelper!.delete(Number(id));
    if (this.curScore === this.totalScore - POINTS) this.#showTheLast();
    const greedy = SIDES.find(side => this.endOf(side) === 'lost');
    if (greedy) this.tellMistake(this.mistakeOf(greedy));
  }

  /** All that lay there has been spent, and one has still to be found. */
  #showTheLast(): void {
    const found = this.rows.find(({ id, tips }) => Number(id) === FOUND && tips);
    if (found && !this.isDone(FOUND)) this.tipFirst(FOUND);
  }

  /** Shows the next look of a thing, if it has one. */
  #improve(target: Node): void {
    const looks = target.children.filter(child => child.name.startsWith('look'));
    const next = looks.findIndex(look => look.active) + 1;
    if (next < looks.length) for (const [i, look] of looks.entries()) look.active = i === next;
    const { scaleX, scaleY } = target;
    tween(target)
      .to(0.1, { scaleX: scaleX * 1.15, scaleY: scaleY * 1.15 })
      .to(0.15, { scaleX, scaleY })
      .start();
  }

  /** After each line: nothing may be left to spend, or everything is spent. */
  protected override checkWin(): void {
    if (this.state === 'over' || this.areSpent) return;
    if (this.areAllSpent) this.#offerButtons();
    else if (this.isTrayEmpty) this.tell('short');
  }

  /** Loses for players who begin with one side alone: the step's line says so. */
  protected async chooseOne(id: number): Promise<void> {
    this.state = 'over';
    await this.tellFor(`${id}`);
    this.tellMistake(this.row(id)!.errorTips!);
    await this.lose();
  }

  // ---- what has become of them -------------------------------------------------------------------

  async #offerButtons(): Promise<void> {
    this.areSpent = true;
    await this.allSpent();
    const buttons = this.named('buttons');
    buttons.active = true;
    for (const button of buttons.children) {
      button.scale = 0.8;
      tween(button).to(0.3, { scale: 1 }).start();
    }
    this.tell('ready');
  }

  /** Plays before the buttons come. */
  protected async allSpent(): Promise<void> {
    const years = this.table.lines?.years;
    if (!years) return;
    this.state = 'checkWin';
    await this.changeScene(() => this.follow('years'), 1, years.text);
    this.state = 'waitTouch';
  }

  protected endOf(side: Side): End {
    const more = this.pointsOf(side) - this.wants;
    return more > 0 ? 'lost' : more < 0 ? 'few' : 'won';
  }
  /** Where one side has less, the other one has too much. */
  protected mistakeOf(side: Side): string {
    const greedy = this.endOf(side) === 'few' ? OTHER[side] : side;
    return this.row(TOO_MUCH[greedy])!.errorTips ?? '';
  }

  async #reveal(side: Side): Promise<void> {
    this.complete(SHOWS[side]);
    const end = this.endOf(side);
    const look = end === 'few' ? 'few' : end === 'won' ? 'win' : 'fail';
    if (this.dict.has(`${look}_${side}`)) await this.#turnInto(look, side);
    this.#telling = this.#telling.then(() => this.tellFor(`${end}_${side}`));
    await this.#telling;
    this.told.add(side);
    if (this.state === 'over' || this.told.size < SIDES.length) return;
    const wrong = SIDES.find(one => this.endOf(one) !== 'won');
    if (wrong) this.tellMistake(this.mistakeOf(wrong));
    this.finish();
  }
  protected override get isLostInTheEnd(): boolean {
    return SIDES.some(side => this.endOf(side) !== 'won');
  }

  /** In a puff of smoke. */
  async #turnInto(end: 'win' | 'fail' | 'few', side: Side): Promise<void> {
    const smoke = this.named(`yanwu_${side}`);
    Object.assign(smoke, { active: true, scale: 0.3, opacity: 255 });
    await tween(smoke).to(0.2, { scale: 1 }).start().done();
    this.setShown(`mask_${side}`, false);
    this.setShown(`${end}_${side}`, true);
    await tween(smoke).to(0.3, { opacity: 0 }).set({ active: false }).start().done();
  }

  protected override showProgress(): void {
    for (const side of SIDES) {
      const points = this.pointsOf(side);
      this.named(`bar_${side}`).width = BAR_WIDTH * Math.min(1, points / this.wants);
      this.setText(`score_${side}`, `${points}/${this.wants}`);
    }
  }
}
