import type { Node } from '../../../engine/node.ts';
import { type Tween, tween } from '../../../engine/tween.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { optionValue } from './formula.ts';
import type { BandRow, Taken } from './GateRunnerLevelBase.ts';
import { ToldRunLevel } from './ToldRunLevel.ts';

const APPROACH = 3.4;
/** So long there is for a gesture on the wall. */
const OPENING = 8;
const HURRY = 4;
const CHOSEN = 2;
const STEP_SECONDS = 0.25;
/** So far from it is still the middle. */
const MIDDLE = 60;
const SHOWER = { good: 5, worth: 3 } as const;

/**
 * The right things and half of what falls lead to the goal; if too little was caught, more of it comes before the last wall. After
 * a mistake nothing leads there any more, and the end tells.
 */
export abstract class RunStoryLevel<S extends Scene = Scene> extends ToldRunLevel<S> {
  _isShower = false;
  protected override readonly road = 190;
  #coming: Tween<Node> | undefined;
  protected override readonly deeds = {
    moveGift: { onto: 'role', does: () => this.openWall(this.named('moveGift')) },
  } as never;

  protected override get _normalValue(): number {
    return this._isShower ? this.story.unit * SHOWER.worth : this.story.unit;
  }

  protected override initAllEvent(): void {
    super.initAllEvent();
    const gift = this.dict.get('moveGift');
    if (gift) this.addTouchEvent(gift);
    const handle = this.named('moveRole');
    handle.on('touchStart', () => this.named('role').stopTweens(), this);
    handle.on('touchEnd', () => this.#hurry(), this);
    for (const i of [1, 2] as const)
      this.item(i).on('touchStart', () => this.#runTo(this.item(i).x).then(() => this.#hurry()), this);
  }

  /** Whoever has chosen need not wait so long. */
  #hurry(): void {
    const isChosen = this.named('wall').active && !this.band.middle && this.taken() !== 3;
    if (isChosen && this.#coming && !this._isSlow) this.#coming.speed = CHOSEN;
  }
  /** He also goes to whatever is touched on the wall. */
  #runTo(x: number): Promise<void> {
    this.stopGuideAnimAction();
    this.named('moveRole').x = x;
    return this.glide('role' as NodeName<S>, { x }, STEP_SECONDS);
  }

  // ---- the value ---------------------------------------------------------------------------------

  /** Before the last wall it gets no further than that wall needs, and after a mistake not so far. */
  protected override updateValue(delta: number): void {
    const { from, needs, goal, unit } = this.story;
    const missing = this.mistakes.made > 0 ? unit : 0;
    const end = (this.state === 'checkWin' && this.isLast ? goal : needs) - missing;
    const [low, high] = [Math.min(from, end), Math.max(from, end)];
    super.updateValue(Math.max(low, Math.min(high, this._curValue + delta)) - this._curValue);
  }

  // ---- what falls --------------------------------------------------------------------------------

  protected override get band(): BandRow {
    return this._isShower ? { ...super.band, good: SHOWER.good, bad: 0 } : super.band;
  }
  protected override finishItems(): void {
    if (this._isShower) {
      this._isShower = false;
      this.updateWall();
    } else super.finishItems();
  }

  // ---- walls -------------------------------------------------------------------------------------

  protected override async updateWall(): Promise<void> {
    if (this.isLast && this.mistakes.made === 0 && this._curValue !== this.story.needs) {
      this._isShower = true;
      await this.tell('more');
      return this.updateItem();
    }
    const { left, right, middle, opening } = this.band;
    this.fillWall(left, right, middle, opening);
    if (this.story.brings.includes(this._curStep)) {
      for (const handle of ['LSlideWall', 'RSlideWall', 'glimmer']) this.setShown(handle, false);
      this.setShown('moveGift', true);
    }
    await this.tell(`${this._curStep}`);
    this.state = 'waitTouch';
    await this.firstTouch;
    this.#coming = tween(this.named('wall'))
      .to(middle ? OPENING : APPROACH, { y: this.line })
      .call(() => this.arrive());
    this.run(this.#coming);
    if (this._sureFire) this.#coming.speed = HURRY;
  }

  protected override async openWall(handle: Node): Promise<void> {
    await super.openWall(handle);
    if (this._sureFire && this.#coming) this.#coming.speed = HURRY;
  }

  /** Whoever has left the middle takes what is on that side. */
  protected override taken(): Taken {
    const { x } = this.named('role');
    if (this._sureFire) return 0;
    if (Math.abs(x) < MIDDLE) return 3;
    return this.item(1).x < 0 === x < 0 ? 1 : 2;
  }

  protected override isRight(taken: Taken): boolean {
    return this.story.neither.includes(this._curStep) ? taken === 3 : super.isRight(taken);
  }

  /** Where one mistake is enough, to take nothing is none: the wall comes again. */
  protected override arrive(): void {
    if (this.mistakes.rule.at !== 1 || this.taken() !== 3 || this.isRight(3)) {
      super.arrive();
      return;
    }
    tween(this.named('wall')).to(0.1, { opacity: 0 }).set({ active: false }).start();
    this.tell('nothing').then(() => this.updateWall());
  }

  protected override async touchWall(taken: Taken): Promise<void> {
    this.state = 'checkWin';
    const isRight = this.isRight(taken);
    this.verdict(isRight, this.named('sky'));
    const { left, right, middle } = this.band;
    const adds = optionValue([middle, left, right][taken]?.gives ?? '', this._curValue);
    this.updateValue(this.isLast && isRight ? this.story.goal - this._curValue : adds);
    this.wear(taken);
    const line = isRight || taken !== 3 ? `${this._curStep}_${taken}` : 'nothing';
    if (!(await this.judge(taken, line))) return;
    await this.#runTo(this.homeOf(this.named('role')).x);
    this.finishCurStep();
  }

  // ---- the end -----------------------------------------------------------------------------------

  protected override resume(): void {
    super.resume();
    this.named('role').x = this.homeOf(this.named('role')).x;
    this.updateValue(0);
    this.updateWall();
  }
}
