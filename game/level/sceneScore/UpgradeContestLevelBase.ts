import { distance, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { Box, Use } from '../../stagecraft/BoxLevel.ts';
import { middleOn } from '../../stagecraft/gestures.ts';
import type { StepRow } from '../../stagecraft/StepLevel.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

const POINTS = 10;
const BAR_WIDTH = 224;
const BUTTON_REACH = 30;
const SIDES = ['left', 'right'] as const;
type Side = (typeof SIDES)[number];
const BUTTONS = { left: 'btnLeft', right: 'btnRight' } as const;
const SHOWS = { left: 101, right: 102 } as const;
const TOO_MUCH = { left: 103, right: 104 } as const;

interface Row extends StepRow {
  readonly side?: Side;
  readonly betters?: string;
}

/**
 * Two sides get better with the things of a tray, and both want the same. Whatever these are spent on shows its next look.
 * When nothing is left, a button on each side shows what has become of it. Who gets more than his share spoils it all.
 */
export abstract class UpgradeContestLevelBase<S extends Scene = Scene> extends SceneScoreLevelBase<S> {
  protected override readonly talkLocks = false;
  /** What else changes with a step. */
  protected readonly changes: { readonly [step: number]: () => void } = {};
  /** Steps that have to wait: "not_3" says for what. */
  protected readonly waits: { readonly [step: number]: () => boolean } = {};
  #shown: Side | undefined;

  /** What each side gets. */
  protected get wants(): number {
    return (this.table.wants as number) * POINTS;
  }
  override get totalScore(): number {
    return 2 * this.wants;
  }
  get #upgrades(): readonly Row[] {
    return (this.rows as readonly Row[]).filter(row => row.betters);
  }
  protected pointsOf(side: Side): number {
    return POINTS * this.#upgrades.filter(row => row.side === side && this.isDone(Number(row.id))).length;
  }

  /** Each side has things of its own to touch. */
  protected override initLevelNode(): void {
    for (const side of SIDES) this.initNodeEvent(this.named(`mask_${side}`));
  }
  protected override opening(): Promise<void> {
    return this.tell('10001', '10002');
  }

  // ---- things to spend ---------------------------------------------------------------------------

  protected override boxOf(node: Node): Box<NodeName<S>> {
    const side = SIDES.find(one => BUTTONS[one] === node.name);
    if (side) return this.#useOf(SHOWS[side], { tap: BUTTON_REACH });
    return node.parent?.name === 'moneyLayer' ? { uses: this.#usesOf(node) } : super.boxOf(node);
  }

  /** Of all that it lies on, the nearest takes it. */
  #usesOf(thing: Node): Use<NodeName<S>>[] {
    const places = [...new Set(this.#upgrades.map(row => row.betters as NodeName<S>))];
    const away = (place: NodeName<S>) => distance(middleOn(thing), middleOn(this.at(place)));
    return places.sort((one, other) => away(one) - away(other)).flatMap(onto => this.#usesOn(onto));
  }

  #usesOn(onto: NodeName<S>): Use<NodeName<S>>[] {
    const rows = this.#upgrades.filter(row => row.betters === onto);
    const side = rows[0]!.side!;
    const next = rows.find(row => !this.isDone(Number(row.id)));
    if (next && this.pointsOf(side) < this.wants) return [this.#useOf(Number(next.id), { onto })];
    // What got better step by step simply can't any more, and whatever else there is still can.
    if (!next && rows.length > 1 && this.pointsOf(side) < this.wants) return [];
    if (this.#sendsOn && this.pointsOf(side) < this.wants) return [];
    return [{ id: TOO_MUCH[side], onto }];
  }

  /** With a line "full", whatever has enough sends things on while its side wants more; without one it is spoilt. */
  get #sendsOn(): boolean {
    return this.table.lines?.full !== undefined;
  }
  override refuse(thing: Node | undefined, at: Point): void {
    const isSpent = thing?.parent?.name === 'moneyLayer';
    const there = isSpent ? this.#upgrades.filter(row => isAt(at, this.at(row.betters as NodeName<S>))) : [];
    const isFull = there.length > 0 && there.every(row => this.isDone(Number(row.id)));
    if (isFull && this.#sendsOn) this.tell('full');
    else super.refuse(thing, at);
  }
  #useOf(id: number, gesture: Use<NodeName<S>>): Use<NodeName<S>> {
    return { ...gesture, id, ...(this.waits[id] && { when: this.waits[id] }) };
  }

  // ---- steps -------------------------------------------------------------------------------------

  protected override fix(id: number): void {
    const { betters: onto } = this.row(id) as Row;
    const spoilt = SIDES.find(side => TOO_MUCH[side] === id);
    const shown = SIDES.find(side => SHOWS[side] === id);
    if (spoilt) this.#spoil(spoilt);
    else if (shown) this.#reveal(shown);
    else if (onto) {
      this.#improve(this.named(onto));
      this.changes[id]?.();
      super.fix(id);
    } else {
      this.#finish(id); // helps without being worth points
      this.tell(`${id}`);
    }
  }

  #finish(id: number): void {
    this.completed.add(id);
    this.tipHelper!.delete(id);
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
    if (this.state === 'over' || this.at('buttons' as NodeName<S>).active) return;
    if (this.curScore >= this.totalScore) this.#offerButtons();
    else if (this.named('moneyLayer').children.every(thing => !thing.active)) this.tell('short');
  }

  // ---- what has become of them -------------------------------------------------------------------

  #offerButtons(): void {
    const buttons = this.named('buttons');
    buttons.active = true;
    for (const button of buttons.children) {
      button.scale = 0.8;
      tween(button).to(0.3, { scale: 1 }).start();
    }
    this.tell('ready');
  }

  async #reveal(side: Side): Promise<void> {
    this.#finish(SHOWS[side]);
    this.#shown = side;
    await this.#turnInto('win', side);
    await this.tellFor(`won_${side}`);
    if (this.#shown !== side || !this.isDone(SHOWS.left, SHOWS.right)) return;
    this.state = 'over';
    this.winAnim();
  }

  async #spoil(side: Side): Promise<void> {
    this.state = 'over';
    await this.#turnInto('fail', side);
    await this.tellFor(`lost_${side}`);
    await this.mistake(this.row(TOO_MUCH[side])!.errorTips ?? '');
  }

  /** In a puff of smoke. */
  async #turnInto(end: 'win' | 'fail', side: Side): Promise<void> {
    const smoke = this.named(`yanwu_${side}`);
    Object.assign(smoke, { active: true, scale: 0.3, opacity: 255 });
    await tween(smoke).to(0.2, { scale: 1 }).start().done();
    this.setShown(`mask_${side}`, false);
    this.setShown(`${end}_${side}`, true);
    await tween(smoke).to(0.3, { opacity: 0 }).set({ active: false }).start().done();
  }

  protected override async winAnim(): Promise<void> {
    await this.tell('win', 'win2', 'win3');
    this.suc();
  }

  protected override updateProgress(): void {
    for (const side of SIDES) {
      const points = this.pointsOf(side);
      this.named(`bar_${side}`).width = (BAR_WIDTH * points) / this.wants;
      this.setText(`score_${side}`, `${points}/${this.wants}`);
    }
  }
}
