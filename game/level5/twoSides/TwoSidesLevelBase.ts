import { distance, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { getRandomInt, playSpineCallBack } from '../../common/LevelUtil.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { PUSH } from '../../stagecraft/gestures.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { StepLevel, type StepTable } from '../../stagecraft/StepLevel.ts';
import { type Handling, usesOf } from '../../stagecraft/uses.ts';
import { beforehand } from '../../stagecraft/ways.ts';
import type { TipId, TipRow } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';

/** 1 on the left, 2 on the right. */
export type Side = 1 | 2;

export interface Row extends TipRow {
  readonly id: number;
  /** Whom it suits. */
  readonly side: Side;
  readonly wrongtips: string;
}
export interface SidesTable extends StepTable {
  readonly rows: readonly Row[];
}

/** Things wait up there, behind the task. */
const PARKED = 250;
const COME_SECONDS = 0.5;
const THROW_SECONDS = 0.3;
/** From the ground to where a thing lies that was thrown away. */
const THROWN = 120;

/**
 * Things come down one by one, and each goes to one of two people. Who has no use for it throws it away, with a word.
 * At the end everything must have gone to whom it suits.
 */
export class TwoSidesLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  declare protected readonly table: SidesTable;
  protected override readonly loses: Losing = { at: 'end' };
  /** Things that have to be got ready, by their numbers. Given as they are they were wrong, whoever gets them. */
  protected readonly isReady: Record<number, boolean> = {};
  /** The side that got each thing. */
  protected readonly choose = new Map<number, Side>();
  /** The number of things that have come so far, of `order`. */
  protected curStep = 0;
  protected order: readonly Row[] = [];
  /** Nothing is left to chance. */
  protected readonly inTurn: boolean = false;
  /** Deeds before anything comes down. */
  protected readonly preparations: readonly TipRow[] = [];

  /** The first words, before the play. */
  protected async opening(): Promise<void> {
    await this.tell('start', 'start2', 'start3');
    if (this.dict.has('scene1')) await this.showTransition(() => this.setShown('scene1', false));
  }
  /** People called "win1" or "lose2" there look as the player has left the one on that side. */
  #comeAlong(end: 'win' | 'lose'): void {
    for (const side of [1, 2] as const) {
      const figure = this.dict.get(`${end}${side}`)?.get(Skeleton);
      if (figure) figure.look = this.#man(side).look;
    }
    this.leaveFor(`${end}Node`);
  }
  /** Where there is such a scene, nobody is left behind it. */
  protected leaveFor(scene: string): void {
    if (!this.dict.has(scene)) return;
    for (const name of ['scene2', 'cj2_man1Sk', 'cj2_man2Sk']) this.setShown(name, false);
    this.setShown(scene, true);
  }
  protected override async winAnim(): Promise<void> {
    this.#comeAlong('win');
    await this.tell('win', 'win2', 'win3', 'win4', 'win5');
    await this.suc();
  }
  protected override async loseAnim(): Promise<void> {
    this.#comeAlong('lose');
    await this.tell('lose', 'lose2', 'lose3');
  }
  /** After each thing. */
  protected scoreAnim(_id: number): void {}

  override onLevelReady(): void {
    this.order = this.#deal(this.#rows);
    this.setTips([...this.preparations, ...this.order]);
    for (const things of ['itemRoot', 'above']) this.initNodeEvent(this.named(things));
    this.#begin();
  }

  /** Pairs stay together; which of the two comes first is chance. */
  #deal(rows: readonly Row[]): Row[] {
    const order = [...rows];
    if (this.inTurn) return order;
    for (let i = 1; i < order.length; i += 2) {
      if (getRandomInt(0, 2)) [order[i - 1], order[i]] = [order[i]!, order[i - 1]!];
    }
    return order;
  }

  async #begin(): Promise<void> {
    await this.opening();
    this.#nextStep();
  }

  #box(id: number): Node {
    return this.named(`item${id}Box`);
  }

  async #nextStep(): Promise<void> {
    const { id } = this.order[this.curStep++]!;
    const box = this.#box(id);
    const { y } = box;
    Object.assign(box, { active: true, y: y + PARKED });
    await tween(box).to(COME_SECONDS, { y }, 'sineInOut').start().done();
    this.comes(id);
    this.state = 'waitTouch';
  }
  /** A thing is there to be given. */
  protected comes(_id: number): void {}

  // ---- giving ------------------------------------------------------------------------------------

  protected override boxOf(box: Node): Handling<NodeName<S>> {
    const own = super.boxOf(box);
    if (!/^item\d+Box$/.test(box.name)) return own;
    const id = Number(/\d+/.exec(box.name));
    const give = (side: Side) => ({
      onto: `man${side}Node` as NodeName<S>,
      beyond: PUSH,
      stays: true as const,
      when: () => this.accepts(id, side),
      does: () => this.#give(id, side),
    });
    return { ...own, uses: [...usesOf(own), give(1), give(2)] };
  }
  /** Whether a thing can be given to somebody now, rightly or not. */
  protected accepts(_id: number, _side: Side): boolean {
    return true;
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const thing = this.dict.get(`item${step}Box`);
    if (!thing) return super.wayTo(step);
    if (!thing.active) return undefined;
    if (this.isReady[Number(step)] === false) return beforehand(this.wayWith(thing.name as NodeName<S>));
    const { id, side } = this.order.find(one => one.id === Number(step))!;
    const taker = this.accepts(id, side) ? side : side === 1 ? 2 : 1; // whoever has his already takes no other
    return { thing, gesture: 'carry', onto: this.named(`man${taker}Node`) };
  }

  /** The given thing decides what comes next. */
  protected override used(): void {
    if (this.state === 'checkWin') this.state = 'waitTouch';
  }

  async #give(id: number, side: Side): Promise<void> {
    this.saveDeed();
    this.choose.set(id, side);
    this.tipHelper!.delete(id);
    if (!this.suits(id)) this.mistakes.add('');
    const isMisused = !this.suits(id) && side === 2 && this.dict.has(`unused${id}`);
    if (isMisused) this.#put(id, `unused${id}`);
    else if (this.keeps(id)) this.#take(id, side);
    else this.throwAway(this.#box(id), side);
    this.scoreAnim(id);
    const line = `${id}_${this.isRaw(id, side) && this.table.lines?.[`${id}_raw`] ? 'raw' : side}`;
    if (/^talk[12]$/.test(this.table.lines?.[line]?.by ?? '')) await this.speakIn(`talk${side}` as NodeName<S>, line);
    else await this.tell(line);
    await this.#judge(id);
  }

  /** Whether somebody gets a thing that he would have wanted ready. */
  protected isRaw(id: number, _side: Side): boolean {
    return this.isReady[id] === false;
  }

  /** Whether a thing went to whom it suits; nothing has gone anywhere before it comes. */
  protected suits(id: number): boolean {
    return this.isReady[id] !== false && this.choose.get(id) === this.#rows[id - 1]!.side;
  }
  /** False for a thing that is thrown away, as its owner has no use for it. */
  protected keeps(id: number): boolean {
    return this.suits(id);
  }
  get #rows(): readonly Row[] {
    return this.table.rows;
  }

  /** From now on he has it: on him ("used5" is one of his slots), or beside him. */
  #take(id: number, side: Side): void {
    const name = `used${id}`;
    if (this.dict.has(name)) this.#put(id, name);
    else {
      this.#box(id).active = false;
      this.#man(side).setSlot(name, 1);
    }
    this.playRemoteSound(AUDIO_URL.SUC);
  }

  /** The thing in its place in the scene. */
  #put(id: number, name: string): void {
    this.#box(id).active = false;
    this.named(name).active = true;
  }

  /** It was opened, blown up or whatever it needed, and looks like it. */
  protected prepare(id: number): void {
    this.isReady[id] = true;
    this.named(`item${id}_sp0`).active = false;
    this.named(`item${id}_sp1`).active = true;
  }

  #man(side: Side): Skeleton {
    return this.named(`cj2_man${side}Sk`).get(Skeleton)!;
  }

  protected async throwAway(box: Node, side: Side): Promise<void> {
    const man = this.dict.get(`thrower${side}`)?.get(Skeleton) ?? this.#man(side);
    playSpineCallBack(man, 'animation2', false, () => playSpineCallBack(man, 'animation', true));
    const ground: Point = { x: box.x, y: this.named(`cj2_man${side}Sk`).y + THROWN };
    await this.wait(THROW_SECONDS);
    this.playRemoteSound(AUDIO_URL.DROP);
    const seconds = Math.max(THROW_SECONDS, distance(box.position, ground) / 2000);
    await tween(box)
      .to(seconds, { ...ground, angle: 200 }, 'quadIn')
      .to(0.2, { opacity: 0 })
      .start()
      .done();
    box.active = false;
  }

  protected override get isComplete(): boolean {
    return this.choose.size > 0 && this.choose.size === this.order.length;
  }
  async #judge(id: number): Promise<void> {
    if (!this.suits(id)) this.#tellMistake();
    if (!this.isComplete) return this.#nextStep();
    this.state = 'over';
    await this.wait(1);
    await this.finish();
  }

  /** The tip tells of the first thing that went wrong by its number, whichever came first. */
  #tellMistake(): void {
    const wrong = this.#rows.find(({ id }) => this.choose.has(id) && !this.suits(id))!;
    this.tipHelper!.setFailTips(this.tipAfter(wrong));
  }
  protected tipAfter({ wrongtips }: Row): string {
    return wrongtips;
  }
}
