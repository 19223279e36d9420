import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import { fisherYatesShuffle } from '../../common/LevelUtil.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { TipId } from '../../level3/ZcTipHelper.ts';
import type { Box, Use } from '../../stagecraft/BoxLevel.ts';
import type { Gesture } from '../../stagecraft/gestures.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { StepLevel, type StepRow } from '../../stagecraft/StepLevel.ts';
import type { WayTo } from '../../stagecraft/StoryLevel.ts';

/** Seat 1 is the impostor's, wherever it stands. */
export type Seat = 1 | 2;
type Side = 'left' | 'right';

const IMPOSTOR: Seat = 1;
const SIDES = { left: -155, right: 155 } as const;
const OUTSIDE = 544;
const WALK_SECONDS = 0.5;
const POP_SECONDS = 0.4;
/** Between the accused one's last word and the next pair, or since he was led away without a word. */
const PAUSE_SECONDS = { told: 0.4, silent: 1 } as const;

interface TestRow extends StepRow {
  /** The test that can't be made any more after this one. */
  readonly spoils?: number;
}

/**
 * Pair after pair takes a seat, and one of the two is not what she seems. Each thing of the scene is a test for one pair:
 * both answer it, and the player says who it is. Mistakes are told at the end, where a revive leads back to the first one; one
 * thing must not be used at all.
 *
 * A figure's answer to test 3 is its animation "round3", before that "both3" where both do the same. The lines are "3" for
 * the test, "3_1" and "3_2" for the seats, and "right" and "wrong" for who is accused; without these he goes in silence. The
 * third pair wears its slot "pair3".
 */
export abstract class SeatedPairJudgeLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  protected override readonly startsDark = true;
  protected override readonly loses: Losing = { at: 'end', back: 'first' };
  protected seats: Readonly<Record<Side, Seat>> = { left: 1, right: 2 };
  protected round = 0;
  protected isChoosing = false;

  protected abstract override winAnim(): Promise<void>;
  protected abstract override loseAnim(): Promise<void>;
  /** Takes away what the last test left in the scene. */
  protected tidy(): void {}

  // ---- start -------------------------------------------------------------------------------------

  override onAssetLoadedAllFinishHandle(): void {
    this.initTips();
    this.initNodeEvent(this.named('imgNode'));
    this.initNodeEvent(this.named('chooseRoot'));
    this.initSk();
  }

  protected async initSk(): Promise<void> {
    await this.uncover();
    await this.tell('start', 'start2', 'start3');
    this.nextStep();
  }

  // ---- the pair ----------------------------------------------------------------------------------

  protected seat(seat: Seat): Node {
    return this.named(`seat${seat}Sk`);
  }

  /** The bubble above a seat. */
  protected bubbleOf(seat: Seat): NodeName<S> {
    return (this.seats.left === seat ? 'left' : 'right') as NodeName<S>;
  }

  #play(seat: Seat, animation: string): void {
    const figure = this.seat(seat).get(Skeleton)!;
    if (figure.animations.includes(animation)) figure.play(animation);
  }

  /** The next two come in, one from each side. */
  protected async nextStep(): Promise<void> {
    this.state = 'checkWin';
    this.tidy();
    const [left, right] = fisherYatesShuffle<Seat>([1, 2]) as [Seat, Seat];
    this.seats = { left, right };
    for (const seat of [left, right]) this.seat(seat).active = false;
    this.#dress(`pair${this.named('itemRoot').children.filter(({ active }) => active).length + 1}`);
    await this.#comeIn('stand1Sk', 'left');
    await this.#comeIn('stand2Sk', 'right');
    this.isChoosing = false;
    this.state = 'waitTouch';
  }

  async #comeIn(walker: string, side: Side): Promise<void> {
    const node = this.named(walker);
    Object.assign(node, { active: true, x: Math.sign(SIDES[side]) * OUTSIDE });
    await tween(node).to(WALK_SECONDS, { x: SIDES[side] }).start().done();
    node.active = false;
    const seat = this.seats[side];
    Object.assign(this.seat(seat), { active: true, x: SIDES[side] });
    this.#play(seat, 'animation');
  }

  #dress(outfit: string): void {
    for (const name of ['seat1Sk', 'seat2Sk', 'stand1Sk', 'stand2Sk']) {
      const figure = this.named(name).get(Skeleton)!;
      for (const slot of figure.slots) if (/^pair\d/.test(slot)) figure.setSlot(slot, slot === outfit ? 1 : 0);
    }
  }

  // ---- the test ----------------------------------------------------------------------------------

  /** "propBox_3" is test 3 when it is dropped on the pair, whatever else the level does with it. */
  protected override boxOf(node: Node): Box<NodeName<S>> {
    const [, kind, number] = /^(choose|propBox_)(\d+)$/.exec(node.name) ?? [];
    const id = Number(number);
    if (kind === 'choose') return { tap: 30, unchecked: true, does: () => void this.chooseAnim(id as Seat) };
    if (kind)
      return {
        id,
        onto: 'mainNode' as NodeName<S>,
        beyond: 10,
        ...(this.boxes as Record<string, Box<NodeName<S>>>)[node.name],
      };
    return super.boxOf(node);
  }

  /** While a verdict is open, things only fly home. */
  protected override allows(use: Use<NodeName<S>>): boolean {
    return !this.isChoosing && super.allows(use);
  }

  protected override used(use: Use<NodeName<S>>, box: Node): void {
    if (use.id === undefined) super.used(use, box);
    else this.itemAnim(use.id, box);
  }

  /** Both answer a test, the one on the left first. */
  protected async itemAnim(id: number, box: Node): Promise<void> {
    this.state = 'checkWin';
    this.round = id;
    if (this.isForbidden(id) && !(await this.mistake(this.row(id)!.errorTips!))) return;
    const seats = [this.seats.left, this.seats.right];
    for (const seat of seats) this.#play(seat, `both${id}`);
    if (box.child('move')) await this.#popUp(box);
    await this.tell(`${id}`);
    for (const seat of seats) await this.answer(id, seat);
    this.showChooseRoot();
  }

  protected answer(id: number, seat: Seat): Promise<void> {
    this.react(id, seat);
    return this.speakIn(this.bubbleOf(seat), `${id}_${seat}`);
  }
  protected react(id: number, seat: Seat): void {
    this.#play(seat, `round${id}`);
  }

  /** Each of them gets one. */
  async #popUp(box: Node): Promise<void> {
    for (const x of Object.values(SIDES)) {
      const shown = this.named('itemShowRoot').add(copy(box));
      Object.assign(shown, { active: true, x, y: 0 });
      tween(shown)
        .to(0.1, { scaleX: 1.4, scaleY: 1.4 })
        .wait(0.1)
        .to(0.2, { scaleX: 0.7, scaleY: 0.7, opacity: 0 })
        .call(() => shown.destroy())
        .start();
    }
    await this.wait(POP_SECONDS);
  }

  // ---- the verdict -------------------------------------------------------------------------------

  protected showChooseRoot(): void {
    this.isChoosing = true;
    for (const seat of [1, 2] as const)
      Object.assign(this.named(`choose${seat}`), { active: true, x: this.seat(seat).x });
    this.state = 'waitTouch';
  }

  /** Whoever is accused answers and goes. What is shown above the pair tells whom the player has sent away. */
  protected async chooseAnim(seat: Seat): Promise<void> {
    this.state = 'checkWin';
    for (const button of ['choose1', 'choose2']) this.setShown(button, false);
    const isRight = seat === IMPOSTOR && !this.isForbidden(this.round);
    const accused = this.seat(seat);
    const word = isRight ? 'right' : 'wrong';
    const isTold = this.table.lines?.[word] !== undefined;
    if (isTold) {
      if (isRight) {
        accused.active = false;
        Object.assign(this.named('unmasked'), { active: true, x: accused.x });
      } else this.#play(seat, 'animation');
      await this.speakIn(this.bubbleOf(seat), word);
      this.setShown('unmasked', false);
    }
    accused.active = false;
    const mark = this.named('itemRoot').children.find(({ active }) => !active)!;
    mark.active = true;
    mark.child(isRight ? 'innocent' : 'caught')!.active = false;
    await this.wait(PAUSE_SECONDS[isTold ? 'told' : 'silent']);
    this.partAnim(this.round, seat);
  }

  // ---- the count ---------------------------------------------------------------------------------

  /** The test that must not be made: possible, but none of those that finish the level. */
  protected isForbidden(id: number): boolean {
    return this.row(id)?.extra === true;
  }

  protected async partAnim(id: number, verdict: Seat): Promise<void> {
    const { spoils = id } = this.row(id) as TestRow;
    for (const test of [id, spoils]) {
      this.completed.add(test);
      this.tipHelper!.delete(test);
    }
    const isWrong = !this.isForbidden(id) && verdict !== IMPOSTOR;
    if (isWrong && !(await this.mistake(this.row(id)!.errorTips!))) return;
    this.checkWin();
  }

  protected checkWin(): void {
    const isOpen = (id: number) => !this.isForbidden(id) && !this.completed.has(id);
    if (this.rows.some(row => isOpen(Number(row.id)))) this.nextStep();
    else this.finish();
  }

  // ---- tips --------------------------------------------------------------------------------------

  /** Once both have answered, only the verdict is left. */
  protected override wayTo(step: TipId): WayTo | undefined {
    if (!this.isChoosing) return super.wayTo(step);
    const button = this.named(`choose${IMPOSTOR}`);
    return Number(step) === this.round ? { thing: button, gesture: 'tap', isInSight: true } : undefined;
  }

  override func_getTips(): string {
    const text = super.func_getTips();
    if (!this.isChoosing || this.tipHelper!.isFailTips) return text;
    return `点击${this.seats.left === IMPOSTOR ? '左' : '右'}边的【${this.table.pick}】`;
  }

  /** Only a tip tells who it is: to whoever is lost both buttons give a sign. */
  protected override sign(thing: Node, gesture?: Gesture): void {
    const all = this.isChoosing ? [this.named('choose1'), this.named('choose2')] : [thing];
    for (const one of all) super.sign(one, gesture);
  }
}
