import { distance, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import * as LevelUtil from '../../common/LevelUtil.ts';
import type { ActsOf, NodeName, Scene, SlotsOf } from '../../common/scene.ts';
import { type Gesture, TAP_REACH } from '../../stagecraft/gestures.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { NamedGestureLevelBase } from '../../stagecraft/NamedGestureLevelBase.ts';
import { personAt } from '../../stagecraft/seenAt.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';

/** The one who gets a thing: 1 on the left, 2 on the right. */
export type Side = 1 | 2;

/** Things wait up there, behind the task, and come down one by one. */
const PARKED = { x: 0, y: 480, scale: 0.3 };
const FALL_SECONDS = 2;
const HOLD_SECONDS = 0.5;

/**
 * Things arrive one at a time, and each is given to one of two by a swipe, or brought to him. Where the scene has no other
 * rule, the end judges. The lines "start", "win" and "lose" open and close it.
 */
export abstract class GiveRoundsLevelBase<S extends Scene = Scene> extends NamedGestureLevelBase<S> {
  protected override readonly loses: Losing = { at: 'end' };
  /** On the left and on the right. */
  protected abstract readonly receivers: readonly [left: NodeName<S>, right: NodeName<S>];
  /** The right one for each thing. Those that come after these are given as the player likes. */
  protected abstract readonly actionArrRight: readonly Side[];
  /** Changes of the two, thing by thing, besides their words. */
  protected readonly answers: readonly (readonly [left: () => void, right: () => void])[] = [];
  /** A swipe goes further than this. */
  protected readonly giveReach: number = 100;
  protected readonly centre: { readonly x: number; readonly y: number } = { x: 0, y: 80 };
  /** From an answer to the next thing. */
  protected readonly turnSeconds: number = 3.5;
  setUpIdx = -1;
  /** A thing waits to be given. */
  canMove = false;
  readonly actionArr: Side[] = [];
  protected mNode!: Node;
  protected readonly held = new Set<Node>();

  /** The last thing has come, or there is none left. */
  protected finale(): void {
    this.finish();
  }

  override get takesTouches(): boolean {
    return this.canMove && !this.isEnd;
  }
  /** Players who see a thing come may swipe already; only the last one is worth a second thought. */
  override get isBusy(): boolean {
    return this.ongoing.has('comes') && this.setUpIdx < this.actionArrRight.length;
  }

  // ---- start -------------------------------------------------------------------------------------

  override gestureOn(thing: Node): Gesture | undefined {
    if (this.held.has(thing)) return 'hold';
    return thing === this.named('action') ? 'sideways' : undefined;
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const [held] = this.held;
    if (held?.live) return { thing: held, gesture: 'hold' };
    const side = this.actionArrRight[this.setUpIdx];
    if (!this.canMove || !side || Number(step) !== this.setUpIdx + 1) return undefined;
    return { thing: this.named('action'), gesture: side === 1 ? 'left' : 'right' };
  }

  protected override initAllEvent(): void {
    LevelUtil.touchEvent(this.named('action'), { eFunc: touch => this.#swipe(touch) });
  }

  protected async startGame(): Promise<void> {
    await this.introduction();
    this.setupPoss();
  }

  protected introduction(): Promise<void> {
    return this.tell('start', 'start2', 'start3');
  }

  // ---- turns -------------------------------------------------------------------------------------

  /** The next thing comes. */
  protected async setupPoss(): Promise<void> {
    const thing = this.named('move').children[++this.setUpIdx];
    if (thing) await this.#bring(thing);
    if (this.setUpIdx === this.actionArrRight.length) this.finale();
  }

  async #bring(thing: Node): Promise<void> {
    this.mNode = Object.assign(thing, PARKED, { active: true });
    this.ongoing.add('comes');
    await this.wait(this.setUpIdx % 2 === 0 ? 1 : 0.4);
    await tween(thing)
      .to(FALL_SECONDS, { ...this.centre, scale: 1 }, 'sineInOut')
      .start()
      .done();
    this.#await(true);
  }

  #await(waits: boolean): void {
    this.canMove = waits;
    this.ongoing.delete('comes');
    for (const hint of ['action1', 'action2']) this.named(hint).active = waits;
  }

  #swipe(touch: Touch): void {
    this.playClickSound();
    if (!this.canMove) return;
    const moved = touch.at.x - touch.startAt.x;
    if (Math.abs(moved) > this.giveReach) this.give(moved < 0 ? 1 : 2);
    else if (isAt(touch.startAt, this.mNode)) this.#bringTo(touch.at);
  }
  /** Somebody may stand closer to the thing than a swipe goes. */
  #bringTo(place: Point): void {
    const who = personAt(this.named('game'), place);
    const side = this.receivers.findIndex(name => who === this.named(name));
    if (side >= 0) this.give(side === 0 ? 1 : 2);
  }

  protected async give(side: Side): Promise<void> {
    this.saveDeed();
    this.#await(false);
    this.actionArr.push(side);
    const { x, y } = this.at(this.receivers[side - 1]!);
    await tween(this.mNode)
      .to(0.3, { x, y: y + 150, scale: 0.3 })
      .set({ active: false })
      .start()
      .done();
    await this.wait(0.5);
    if (this.state !== 'over') this.actionAnimation(side);
  }

  /**
   * The receiver answers, with the line "2_3" on the left or "3_3" on
   * the right, and changes, and a moment later the next thing comes.
   */
  protected async actionAnimation(side: Side): Promise<void> {
    const id = this.setUpIdx + 1;
    const wanted = this.actionArrRight[this.setUpIdx];
    const line = `${side + 1}_${id}`;
    this.tipsDelete(id);
    if (side === wanted) this.addXue(side);
    this.answers[this.setUpIdx]?.[side - 1]?.();
    const isWrong = wanted !== undefined && side !== wanted;
    const pause = this.wait(this.turnSeconds);
    if (!isWrong) this.tell(line);
    else if (!(await this.wrong(id, [line]))) return;
    await pause;
    this.setupPoss();
  }

  /** A right give lights the next heart of whoever got it. */
  protected addXue(side: Side): void {
    const heart = this.named(`xue${side}`).children.find(one => !one.active);
    if (!heart) return;
    heart.active = true;
    this.playRemoteSound(AUDIO_URL.SUC);
  }

  // ---- answers -----------------------------------------------------------------------------------

  /** Does something for so many seconds, or from now on. */
  protected async feels<N extends NodeName<S>>(who: N, act: ActsOf<S, N>, seconds?: number): Promise<void> {
    this.playAnimation(who, act);
    if (seconds === undefined) return;
    await this.wait(seconds);
    this.playAnimation(who, 'animation' as ActsOf<S, N>);
  }

  /** Has something on or with him, for so many seconds or from now on. */
  protected async wears<N extends NodeName<S>>(
    who: N,
    slots: readonly SlotsOf<S, N>[],
    seconds?: number,
  ): Promise<void> {
    for (const slot of slots) this.change(who, { shows: [slot] });
    if (seconds === undefined) return;
    await this.wait(seconds);
    for (const slot of slots) this.change(who, { hides: [slot] });
  }

  // ---- the train ---------------------------------------------------------------------------------

  /** Comes nearer, or goes. Stop its tweens, and what was to follow does not happen. */
  protected drive(train: NodeName<S>, to: { x: number; y: number; scale: number }, seconds: number): Promise<void> {
    const { scale, ...place } = to;
    return tween(this.at(train))
      .to(seconds, { ...place, scaleX: scale, scaleY: scale })
      .start()
      .done();
  }

  /** Something to hold for half a second, or to pull over. A finger may lie on it already. Time is short: a tap shows how at once. */
  protected addLongTouchEvent(name: NodeName<S>, act: () => void, isHeld = false): void {
    const thing = this.at(name);
    this.held.add(thing);
    let isWaiting = false;
    const does = () => {
      isWaiting = false;
      thing.stopTweens();
      act();
    };
    const press = (touch?: Touch) => {
      touch?.stop();
      thing.stopTweens();
      isWaiting = true;
      tween(thing).wait(HOLD_SECONDS).call(does).start();
    };
    const release = ({ startAt, at, lifted }: Touch) => {
      thing.stopTweens();
      if (isWaiting && lifted && distance(startAt, at) > TAP_REACH) return does();
      if (isWaiting) this.guide({ thing, gesture: 'hold' });
      isWaiting = false;
    };
    if (isHeld) press();
    LevelUtil.touchEvent(thing, { sFunc: press, eFunc: release });
  }
}
