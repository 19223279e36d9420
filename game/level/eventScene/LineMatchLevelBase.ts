import { distance, distanceToBox, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { fingers, type Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { touchEvent } from '../../common/LevelUtil.ts';
import type { Scene } from '../../common/scene.ts';
import type { Gesture } from '../../stagecraft/gestures.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

const TAP_UNITS = 30;
/** A line may end so far beside the half that it leads to. */
const BESIDE = 30;
/** Where the next half is hardly further away, neither is meant. */
const BETWEEN = 5;
const CHOSEN = 1.06;
/** Two halves that have found each other jump for joy. */
const JOLT = 1.14;

/** Lines are drawn from half to half, whichever side they begin on. What is tapped is read out; right lines stay. */
export class LineMatchLevelBase<S extends Scene = Scene> extends RegisterEventLevelBase<S> {
  protected override readonly talkLocks = false;
  #touch: Fleeting<number | undefined>;
  #curTouchNode: Fleeting<Node | undefined>;
  #curChooseNode: Fleeting<Node | undefined>;
  #tapped: Fleeting<Node | undefined>;

  protected override initNode(): void {
    super.initNode();
    for (const half of [...this.#questions, ...this.#answers])
      touchEvent(half, {
        sFunc: touch => this.#begin(half, touch),
        mFunc: touch => touch.id === this.#touch && this.#draw(touch.at),
        eFunc: touch => touch.id === this.#touch && this.onTouchEnd(touch),
      });
  }

  get #questions(): readonly Node[] {
    return this.named('question').children;
  }
  get #answers(): readonly Node[] {
    return this.named('answer').children;
  }
  protected numberOf(half: Node): number {
    return Number(half.name.replace(/\D+/, ''));
  }

  #begin(half: Node, touch: Touch): void {
    if (fingers.isDown(this.#touch) || !this.takesTouches) return;
    this.#touch = touch.id;
    this.#curTouchNode = half;
  }

  /** Where a line leaves the left half, and where it meets the right one. */
  #end(half: Node): Point {
    const isLeft = this.#questions.includes(half);
    return half.toWorld({ x: (isLeft ? 1 : -1) * (half.width / 2 - 6), y: 0 });
  }
  #stretch(line: Node, from: Point, to: Point): void {
    const [a, b] = [from, to].map(point => line.parent!.toLocal(point)) as [Point, Point];
    const angle = (Math.atan2(b.y - a.y, b.x - a.x) * 180) / Math.PI;
    Object.assign(line, { active: true, x: a.x, y: a.y, width: distance(a, b), angle });
  }

  #draw(at: Point): void {
    const half = this.#curTouchNode!;
    if (this.completed.has(this.numberOf(half))) return;
    this.#stretch(this.named('graphics'), this.#end(half), at);
    const others = this.#questions.includes(half) ? this.#answers : this.#questions;
    const [nearest, next] = others
      .filter(other => !this.completed.has(this.numberOf(other)))
      .map(other => ({ other, away: distanceToBox(other.worldBox(), at) }))
      .sort((a, b) => a.away - b.away);
    const isMeant = nearest && nearest.away <= BESIDE && !(next && next.away - nearest.away < BETWEEN);
    this.#choose(isMeant ? nearest.other : undefined);
  }
  /** Whoever begins so near to the next half has meant that, if it fits where his line ends. */
  #halfBeside(start: Point, end: Node): Node | undefined {
    const side = this.#questions.includes(end) ? this.#answers : this.#questions;
    const isMeant = (half: Node) =>
      this.numberOf(half) === this.numberOf(end) && distanceToBox(half.worldBox(), start) <= BESIDE;
    return side.find(isMeant);
  }
  #choose(half: Node | undefined): void {
    if (this.#curChooseNode) this.#curChooseNode.scale = 1;
    this.#curChooseNode = half;
    if (half) half.scale = CHOSEN;
  }

  protected onTouchEnd(touch: Touch): void {
    const other = this.#curChooseNode;
    const half = (other && this.#halfBeside(touch.startAt, other)) ?? this.#curTouchNode!;
    const isQuestion = this.#questions.includes(half);
    const isTap = distance(touch.startAt, touch.at) <= TAP_UNITS;
    this.#touch = undefined;
    this.#choose(undefined);
    this.named('graphics').active = false;
    if (other && this.takesTouches) this.#judge(...(isQuestion ? ([half, other] as const) : ([other, half] as const)));
    else if (isTap) this.#read(half, isQuestion ? '01' : '02');
  }

  #judge(half: Node, answer: Node): void {
    const id = this.numberOf(half);
    this.saveDeed();
    if (id !== this.numberOf(answer)) {
      this.incorrectAction(half, answer);
      return;
    }
    this.#stretch(this.named(`line${id}`), this.#end(half), this.#end(answer));
    for (const plate of [half, answer]) {
      plate.child('normal')!.active = false;
      plate.child('select')!.active = true;
      tween(plate).to(0.12, { scale: JOLT }).to(0.3, { scale: 1 }, 'backOut').start();
    }
    this.takeStep(id);
  }

  /** Both shake their heads. */
  protected incorrectAction(half: Node, answer: Node): void {
    for (const plate of [half, answer]) {
      const { x } = plate;
      tween(plate)
        .to(0.1, { x: x + 8 })
        .to(0.1, { x: x - 8 })
        .repeat(2)
        .to(0.05, { x })
        .start();
    }
  }

  /** Reads a half out. */
  #read(half: Node, which: '01' | '02'): void {
    if (!this.takesTouches) return;
    this.answered();
    this.stopLevelAllSound();
    this.playSound(`${this.numberOf(half)}${which}`);
    tween(half).to(0.1, { scale: 1.04 }).to(0.15, { scale: 1 }).start();
    if (this.completed.has(this.numberOf(half))) return;
    // A tap on one half and then on the other shows the line that is wanted between them.
    const other = this.#tapped;
    this.#tapped = half;
    if (!other || this.#questions.includes(other) === this.#questions.includes(half)) return;
    const [thing, onto] = this.#questions.includes(half) ? [half, other] : [other, half];
    this.#tapped = undefined;
    this.guide({ thing, gesture: 'carry', onto });
  }

  /** The answer is heard. */
  protected override async sayStep(id: number): Promise<void> {
    const line = `${id}02`;
    this.stopLevelAllSound();
    this.playSound(line);
    await this.wait(this.table.lines?.[line]?.seconds ?? 1);
  }

  override gestureOn(thing: Node): Gesture | undefined {
    return /^(question|answer)\d/.test(thing.name) ? 'carry' : super.gestureOn(thing);
  }
  protected override wayTo(step: TipId): WayTo | undefined {
    const [thing, onto] = [this.named(`question${step}`), this.named(`answer${step}`)];
    return { thing, gesture: 'carry', onto, done: 0 }; // verses tell no deeds
  }
}
