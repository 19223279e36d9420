import type { Node } from '../../../engine/node.ts';
import { type Tween, tween } from '../../../engine/tween.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { TipId } from '../../level3/ZcTipHelper.ts';
import { followLine } from '../../stagecraft/cues.ts';
import type { WayTo } from '../../stagecraft/StoryLevel.ts';
import { optionValue } from './formula.ts';
import { type BandRow, GateRunnerLevelBase, type Taken } from './GateRunnerLevelBase.ts';

/** The way looks the same again after so many units. */
export const ROUND = 1050;
const APPROACH = 3.4;
/** So long there is for a gesture on the wall. */
const OPENING = 8;
const HURRY = 4;
const CHOSEN = 2;
const STEP_SECONDS = 0.25;
/** So far from it is still the middle. */
const MIDDLE = 60;
const WAY_SECONDS = 2.4;
/** So high over his head he speaks. */
const ABOVE = 5;
const SHOWER = { good: 5, worth: 3 } as const;

/** What the scene tells of a run. */
export interface Run {
  readonly from: number;
  readonly goal: number;
  readonly unit: number;
  readonly steps: number;
  /** Reached before the last wall comes, which does the rest. */
  readonly needs: number;
  readonly looks: Readonly<Record<string, { readonly shows: readonly string[]; readonly hides: readonly string[] }>>;
  readonly forms: readonly number[];
  readonly sizes?: readonly [number, number];
  /** Right is to take neither, in these steps. */
  readonly neither: readonly number[];
  readonly brings: readonly number[];
}

/**
 * A run that the scene tells all about. The right things and half of what falls lead to the goal; if too little was caught,
 * more of it comes before the last wall. A wrong thing ends the run, and the way back leads to its wall. The lines are
 * "open", "won" and "lost", each with "_2", "_3" and "_4" where there is more to say.
 */
export abstract class RunStoryLevel<S extends Scene = Scene> extends GateRunnerLevelBase<S> {
  _isShower = false;
  protected override readonly staysPut = true;
  protected override readonly road = 190;
  #coming: Tween<Node> | undefined;
  protected override readonly deeds = {
    moveGift: { onto: 'role', does: () => this.openWall(this.named('moveGift')) },
  } as never;
  protected override readonly follows = { talkRun: 'role' } as never;

  protected get story(): Run {
    return this.table.run as Run;
  }
  protected get _initValue(): number {
    return this.story.from;
  }
  protected get _normalValue(): number {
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
    return this.glide('role' as NodeName<S>, { x }, STEP_SECONDS);
  }

  protected async opening(): Promise<void> {
    await this.wait(0.3);
    await this.tell('open', 'open_2', 'open_3', 'open_4');
    const way = this.dict.get('bg');
    if (way) tween(way).to(WAY_SECONDS, { y: -ROUND }).set({ y: 0 }).forever().start();
  }

  protected override showTalk(bubble: NodeName<S>, text: string, sound: string, hold?: number): Promise<void> {
    followLine(this.dict, sound);
    return super.showTalk(bubble, text, sound, hold);
  }

  // ---- the value ---------------------------------------------------------------------------------

  /** Before the last wall it gets no further than that wall needs. */
  protected override updateValue(delta: number): void {
    const { from, needs, goal } = this.story;
    const end = this.state === 'checkWin' && this.isLast ? goal : needs;
    const [low, high] = [Math.min(from, end), Math.max(from, end)];
    super.updateValue(Math.max(low, Math.min(high, this._curValue + delta)) - this._curValue);
  }

  /** Whoever he has become by now, and as large. */
  protected updateRoleState(): void {
    const { forms, sizes, from, goal, needs } = this.story;
    const isRising = goal > from;
    const reached = forms.findLastIndex(value => (isRising ? this._curValue >= value : this._curValue <= value));
    for (const i of forms.keys()) this.named(`form${i}`).active = i === Math.max(0, reached);
    if (!sizes) return;
    const share = (this._curValue - from) / (needs - from || 1);
    const scale = this._curValue === goal ? sizes[1] : sizes[0] + (sizes[1] - sizes[0]) * 0.85 * Math.min(1, share);
    for (const part of this.named('lifted').children) {
      if (!/^(form|runner)\d$/.test(part.name)) continue;
      if (part.active) this.#speakFrom(part, scale);
      tween(part).to(0.25, { scaleX: scale, scaleY: scale }).start();
    }
  }
  /** The bubble stays over his head, however large he is by now. */
  #speakFrom(who: Node, scale: number): void {
    const { y, height } = who.worldBox();
    const top = ((y + height - who.worldPosition.y) / who.scaleY) * scale;
    this.named('talkRun').y = this.homeOf(this.named('role')).y + who.y + top + ABOVE;
  }

  // ---- what falls --------------------------------------------------------------------------------

  protected override begin(): void {
    this.state = 'waitTouch';
    this.#next();
  }
  #next(): void {
    if (this.band.good > 0) this.updateItem();
    else this.updateWall();
  }

  protected override get band(): BandRow {
    return this._isShower ? { ...super.band, good: SHOWER.good, bad: 0 } : super.band;
  }
  protected get isLast(): boolean {
    return this._curStep >= this.story.steps;
  }

  protected override finishItems(): void {
    if (this._isShower) {
      this._isShower = false;
      this.updateWall();
    } else super.finishItems();
  }

  // ---- walls -------------------------------------------------------------------------------------

  protected override async updateWall(): Promise<void> {
    if (this.isLast && this._curValue !== this.story.needs) {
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

  protected override wayTo(step: TipId): WayTo | undefined {
    const { neither, brings } = this.story;
    if (Number(step) !== this._curStep || !this.named('wall').active) return super.wayTo(step);
    if (neither.includes(this._curStep)) return undefined;
    if (brings.includes(this._curStep))
      return { thing: this.named('moveGift'), gesture: 'carry', onto: this.named('role'), isInSight: true };
    if (this.band.middle) return this.wayToItem(0);
    return { thing: this.named('moveRole'), gesture: this.item(1).x < 0 ? 'left' : 'right', isInSight: true };
  }

  /** Whoever took nothing, and should have, may try again. */
  protected override arrive(): void {
    const taken = this.taken();
    if (taken !== 3 || this.isRight(taken)) {
      super.arrive();
      return;
    }
    tween(this.named('wall')).to(0.1, { opacity: 0 }).set({ active: false }).start();
    this.tell('nothing').then(() => this.updateWall());
  }

  protected override async touchWall(taken: Taken): Promise<void> {
    this.state = 'checkWin';
    const step = this._curStep;
    const isRight = this.isRight(taken);
    this.verdict(isRight, this.named('sky'));
    const { left, right, middle } = this.band;
    const adds = optionValue([middle, left, right][taken]?.gives ?? '', this._curValue);
    this.updateValue(this.isLast && isRight ? this.story.goal - this._curValue : adds);
    const look = this.story.looks[`${step}_${taken}`];
    if (look && this.dict.has('runner0')) this.change('runner0' as NodeName<S>, look as never);
    await this.tell(`${step}_${taken}`);
    if (!isRight) {
      this.ending();
      return;
    }
    await this.#runTo(this.homeOf(this.named('role')).x);
    this.finishCurStep();
  }

  protected override finishCurStep(): void {
    this._curState++;
    this._curStep++;
    if (this._curStep > this.story.steps) {
      this.ending();
      return;
    }
    this.state = 'waitTouch';
    this.#next();
  }

  // ---- the end -----------------------------------------------------------------------------------

  protected async close(map: 'wonMap' | 'lostMap'): Promise<void> {
    await this.cut('map2', map, () => {
      for (const name of this.dict.keys())
        if (/^runner[1-9]$/.test(name) && this.dict.has('runner0')) {
          this.copyLook('runner0' as NodeName<S>, name as NodeName<S>);
        }
    });
  }
  protected async map2To3(): Promise<void> {
    await this.close('wonMap');
    await this.tell('won', 'won_2', 'won_3', 'won_4');
    this.win(0.5);
  }
  protected async map2To1(): Promise<void> {
    await this.close('lostMap');
    await this.tell('lost', 'lost_2', 'lost_3');
    this.loseWithRevive();
  }

  protected override undoData(): void {
    super.undoData();
    this.named('role').x = this.homeOf(this.named('role')).x;
    this.updateValue(0);
    this.updateWall();
  }
}
