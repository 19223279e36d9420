import type { Point } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { LineName, NodeName, Scene, SlotsOf } from '../../common/scene.ts';
import { TAP_REACH } from '../../stagecraft/gestures.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { type Deed, NamedGestureLevelBase } from '../../stagecraft/NamedGestureLevelBase.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import type { StepTable } from '../../stagecraft/StepLevel.ts';
import { without } from '../../stagecraft/tipWords.ts';
import type { Handling, HandlingRow, Use } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { Change, WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { rollAway } from './rollAway.ts';

/** The effect of the things that were used in a step. */
export interface Effect<Slots extends string = string> extends Change<Slots> {
  /** All of these were used, and none of those. */
  readonly used: readonly number[];
  readonly unused?: readonly number[];
  /** Slots of hers that turn into others; one that is not seen stays unseen. */
  readonly turns?: { readonly [from in Slots]?: Slots };
  /**
   * Before the change she does one of her animations for a while. Or
   * it happens out of sight: outdoors, or in the bathtub "xizao".
   */
  readonly does?: string;
  readonly seconds?: number;
}

/** In a picture of the ending, where nobody's words cover her. */
const IN_PICTURE = [-130, -330] as const;
const ROOM = 750;
const WALK_SECONDS = 0.3;
const EFFECT_SECONDS = 1;
const EXERCISE_SECONDS = 1.5;
const NEAR = { scale: 1.9, face: -45, height: 300, companion: { scale: 1.4, down: -190 } } as const;
const ENDING_SECONDS = 2;
/** So long players may still tap through her words. */
const WISH_SECONDS = 3;

export interface WalkTable extends StepTable {
  /** The things of each step without which the walk is over. */
  readonly rightList: readonly (readonly string[])[];
  /** Lists of things of which she takes one. */
  readonly mutexList: readonly (readonly string[])[];
  /** Things that come of two halves, by their numbers. */
  readonly made: Readonly<Record<string, readonly string[]>>;
  readonly wears?: { readonly [item: number]: Change };
  readonly effects?: { readonly [step: number]: readonly (readonly Effect[])[] };
  /** Steps after which she stays in her room. */
  readonly stays?: readonly number[];
  /** Steps that show her face from near, and that of "along", who goes with her. */
  readonly near?: readonly number[];
  /** Her face is so high above her feet. */
  readonly faceAt?: number;
  /** Added to the number of a step, the number of its lines and tips. */
  readonly offset?: 0 | 1;
}
/** The line before either ending. */
const GOING_BACK = '10002';

/**
 * Somebody walks from room to room and is made over on the way. In each step she gets things from a shelf; "done" plays
 * what has come of them. If something that she needed is missing, the walk ends where it began, and a revive goes back to
 * the start of that step. The scene tells what she gets, what is seen of it and what comes of it.
 *
 * She ends where she began: there the lines "won" or "lost" are said, each with "_2" and "_3" where there is more to say, and
 * people do "at_won" with a line. With the line "kicked" she is sent rolling. A picture "page_won" or "page_lost" is another place.
 */
export class MapWalkLevelBase<
  S extends Scene = Scene,
  Role extends NodeName<S> = 'nv' & NodeName<S>,
> extends NamedGestureLevelBase<S> {
  declare protected readonly table: WalkTable;
  protected override readonly loses: Losing = { at: 1, back: 'step' };
  protected readonly role = 'nv' as Role;
  /** Slots that are seen on her at once when she gets a thing. */
  protected get wears(): { readonly [item: number]: Change<SlotsOf<S, Role>> } {
    return (this.table.wears ?? {}) as { [item: number]: Change<SlotsOf<S, Role>> };
  }
  /** Effects of the things of a step, one list after the other. Of a list the first that fits counts. */
  protected get effects(): { readonly [step: number]: readonly (readonly Effect<SlotsOf<S, Role>>[])[] } {
    return (this.table.effects ?? {}) as { [step: number]: Effect<SlotsOf<S, Role>>[][] };
  }
  /** Steps after which she stays in her room. */
  protected get stays(): readonly number[] {
    return this.table.stays ?? [];
  }
  /** Steps that show her face from near, and that of "along", who goes with her. */
  protected get near(): readonly number[] {
    return this.table.near ?? [];
  }
  /** Above her feet. */
  get #faceAt(): number {
    return this.table.faceAt ?? 400;
  }
  /** Added to the number of a step, the number of its lines and tips. */
  get #offset(): 0 | 1 {
    return this.table.offset ?? 1;
  }
  protected override readonly boxes: {
    readonly [thing in NodeName<S>]?: HandlingRow<NodeName<S>, Deed<NodeName<S>, LineName<S>>>;
  } = { click1: { id: 1, does: () => this.nextMap() } } as never;
  _room = 0;
  #hasGiven: Fleeting = false;
  /** How often she has said in the last seconds what the step is about. */
  #wishes: Fleeting<number> = 0;
  /** Where she stands in the first room, and how much of her takes things. */
  protected from: Point = { x: 0, y: 0 };
  protected reach: Partial<Node> = {};
  /** Slots that a thing has taken the place of, for when it is given back. */
  protected readonly under = new Map<string, readonly SlotsOf<S, Role>[]>();

  protected get rightList(): readonly (readonly string[])[] {
    return this.table.rightList;
  }

  protected async startGame(): Promise<void> {
    await this.tell('10000', '10001', '10001_2');
    if (this.#offset) {
      this.waitForHer();
      return;
    }
    await this.nextMap();
    this.finishCurStep();
  }
  /** Where a tap on her is all that it takes, a hand shows it. */
  protected waitForHer(): void {
    this.state = 'waitTouch';
    const her = this.dict.get('click1');
    if (her) this.guide({ thing: her, gesture: 'tap' });
  }

  protected override initAllEvent(): void {
    super.initAllEvent();
    this.from = this.named('moveRole').position;
    const { y, height } = this.named('box');
    this.reach = { y, height };
    const companion = this.dict.get('along');
    if (companion) this.rememberHome(companion);
    this.named('box').on('touchStart', () => this.state === 'waitTouch' && this.#sayAgain(), this);
    for (const part of this.named('itemList').children) {
      for (const item of [...part.children]) this.addBox(item);
      this.addBox(part);
    }
  }

  /** Lets players ask her again what the step is about. */
  #sayAgain(): void {
    this.answered();
    this.playClickSound();
    this.tell(this.wish);
    this.#noteWish();
  }
  #noteWish(): void {
    this.#wishes++;
    this.after(WISH_SECONDS, () => void this.#wishes--);
  }
  protected get wish(): string {
    return `${this.curStep + this.#offset}`;
  }

  // ---- things ------------------------------------------------------------------------------------

  /** The things on the shelf have numbers for names. */
  protected override isCarried(thing: Node): boolean {
    return /^\d+$/.test(thing.name) || super.isCarried(thing);
  }

  protected isUsed(item: number | string): boolean {
    return this.spent.has(this.named(`${item}`));
  }

  protected override boxOf(thing: Node): Handling<NodeName<S>> {
    if (thing.name === 'clickItem') {
      const ends = () => (this.#isTooSoon ? this.#sayAgain() : void this.doEnd());
      return { tap: TAP_REACH, stays: true, does: ends };
    }
    if (thing.parent?.parent !== this.named('itemList')) return super.boxOf(thing);
    if (this.spent.has(thing)) return { uses: [] };
    const give = { onto: 'box' as NodeName<S>, stays: true, does: () => this.use(thing) } as const;
    return { uses: [...this.#unions(thing), give] };
  }

  /** Nothing has been done in this step, and its wish was said just now: a tap on "done" was still meant for the talk. */
  get #isTooSoon(): boolean {
    if (this.#wishes === 0) return false;
    const shelf = this.named('itemList').children[this.curStep - 1]!;
    const things = [...shelf.children, ...this.rightList[this.curStep - 1]!.map(item => this.named(item))];
    return !things.some(thing => this.spent.has(thing));
  }

  /** Two things that make one when they are pushed together, on the shelf or on her. */
  #unions({ name }: Node): readonly Use<NodeName<S>>[] {
    const made = Object.entries(this.table.made);
    return made.flatMap(([one, halves]) => {
      const other = halves.includes(name) ? halves.find(half => half !== name) : undefined;
      if (!other) return [];
      const unite = () => this.#unite(one, halves, other);
      const uniteOnHer = () => {
        this.mutexNodeAction(name); // she gives back the other half
        unite();
        this.use(this.named(one));
      };
      return this.isUsed(other)
        ? [{ onto: 'box' as NodeName<S>, stays: true, does: uniteOnHer }]
        : [{ onto: other as NodeName<S>, stays: true, does: unite }];
    });
  }
  #unite(one: string, halves: readonly string[], other: string): void {
    for (const half of halves) this.setShown(half, false);
    this.named(one).position = this.homeOf(this.named(other));
    this.rememberHome(this.named(one));
    this.setShown(one, true);
    this.playRemoteSound(AUDIO_URL.SMOKE);
  }

  /** She has it now, and the next thing can follow while she speaks. */
  protected use(item: Node): void {
    this.mutexNodeAction(item.name);
    this.spent.add(item);
    item.active = false;
    const look = this.wears[Number(item.name)] ?? {};
    const figure = this.figure(this.role);
    this.under.set(
      item.name,
      (look.hides ?? []).filter(slot => figure.slotAlpha(slot as string) > 0),
    );
    this.change(this.role, look);
    this.checkTipsDelete();
    this.#sayOf(item);
  }
  /** After the first thing she tells that it can still be changed. */
  async #sayOf(item: Node): Promise<void> {
    const isFirst = !this.#hasGiven;
    this.#hasGiven = true;
    await this.tell(`item${item.name}`);
    if (isFirst && this.state === 'waitTouch') this.tell('swap');
  }

  /** A thing that she can't have beside this goes back to the shelf. */
  protected mutexNodeAction(id: string): void {
    const others = this.table.mutexList.filter(list => list.includes(id)).flat();
    for (const other of others) {
      if (other === id || !this.isUsed(other)) continue;
      const item = this.named(other);
      this.spent.delete(item);
      item.active = true;
      this.back(item);
      this.change(this.role, { shows: this.under.get(other), hides: this.wears[Number(other)]?.shows });
    }
  }

  /** A step's tip goes when she has all that she needs, and comes back with what she gives back. */
  protected checkTipsDelete(): void {
    const step = this.curStep;
    if (this.hasAll(step)) this.tipsDelete(this.#tipOf(step));
    else this.tipsBack(this.#tipOf(step));
  }

  protected hasAll(step: number): boolean {
    return this.rightList[step - 1]!.every(item => this.isUsed(item));
  }

  /** Things go to her one by one, halves of a thing to each other first, and then the step is done. */
  protected override wayTo(tip: TipId): WayTo | undefined {
    const step = this.curStep;
    if (step === 0 || Number(tip) !== this.#tipOf(step) + Number(this.hasAll(step))) return super.wayTo(tip);
    const missing = this.rightList[step - 1]!.find(item => !this.isUsed(item));
    if (!missing) return { thing: this.named('clickItem'), gesture: 'tap' };
    const halves = this.table.made[missing] ?? [];
    const thing = this.named(missing);
    const [one, other = this.named('box')] = halves.filter(half => !this.isUsed(half)).map(half => this.named(half));
    return !thing.active && one
      ? { thing: one, gesture: 'carry', onto: other, done: 0 } // the tip lists all that she gets
      : { thing, gesture: 'carry', onto: this.named('box'), done: 0 };
  }

  /** Things that she has are told no more. */
  override func_getTips(): string {
    const hers = (this.rightList[this.curStep - 1] ?? []).filter(item => this.isUsed(item));
    const names = hers.flatMap(item => this.named(item).child('name')?.get(Label)?.text ?? []);
    return without(super.func_getTips(), names);
  }

  #tipOf(step: number): number {
    return 2 * step - 1 + this.#offset;
  }

  // ---- the end of a step -------------------------------------------------------------------------

  /** The last step that has come to its end. */
  passed = 0;
  protected override get isComplete(): boolean {
    return this.passed === this.rightList.length;
  }
  protected async doEnd(): Promise<void> {
    this.saveDeed();
    this.passed = this.curStep;
    this.state = 'checkWin';
    this.hide('itemList' as NodeName<S>);
    this.setShown('talk', false);
    for (const effects of this.effects[this.curStep] ?? []) await this.happens(effects);
    this.checkWin();
  }

  protected async happens(effects: readonly Effect<SlotsOf<S, Role>>[]): Promise<void> {
    const fits = ({ used, unused = [] }: Effect) =>
      used.every(item => this.isUsed(item)) && !unused.some(item => this.isUsed(item));
    const effect = effects.find(fits);
    if (!effect) return;
    const { does } = effect;
    if (does === 'outdoors') await this.#outdoors(() => this.#turn(effect));
    else if (does === 'bath') await this.#bathe(() => this.#turn(effect));
    else {
      if (does) await this.#exercise(does);
      this.#turn(effect);
    }
    await this.wait(effect.seconds ?? (does ? 0 : EFFECT_SECONDS));
  }

  #turn({ turns = {}, ...change }: Effect<SlotsOf<S, Role>>): void {
    const figure = this.figure(this.role);
    for (const [from, to] of Object.entries(turns) as [string, string][]) {
      if (figure.slotAlpha(from) === 0) continue;
      figure.setSlot(from, 0);
      figure.setSlot(to, 1);
    }
    this.change(this.role, change);
  }

  async #exercise(animation: string): Promise<void> {
    const figure = this.figure(this.role);
    const before = figure.current?.name;
    figure.play(animation, true);
    await this.wait(EXERCISE_SECONDS);
    if (before) figure.play(before, true);
  }

  /** Out of the picture and back. */
  async #outdoors(change: () => void): Promise<void> {
    const role = this.named('moveRole');
    const { x } = role;
    await tween(role)
      .to(0.5, { x: x - 550 })
      .wait(0.5)
      .call(change)
      .to(0.5, { x })
      .start()
      .done();
  }

  async #bathe(change: () => void): Promise<void> {
    const [her, tub] = [this.at(this.role), this.named('xizao')];
    her.opacity = 0;
    Object.assign(tub, { active: true, opacity: 0 });
    await tween(tub)
      .to(0.4, { opacity: 255 })
      .wait(EXERCISE_SECONDS)
      .call(change)
      .to(0.5, { opacity: 0 })
      .start()
      .done();
    tub.active = false;
    her.opacity = 255;
  }

  protected override async checkWin(): Promise<void> {
    const step = this.curStep;
    const line = `${step + this.#offset}001`;
    const tip = this.#tipOf(step);
    const isRight = this.hasAll(step);
    if (isRight) this.tipsDelete(tip + 1);
    const wrong = this.row(tip)?.errorTips || this.row(tip + 1)?.errorTips || '';
    if (!(await this.tellDeed(isRight, wrong, isRight ? [line] : [line, `${step + this.#offset}0001`]))) return;
    if (step === this.rightList.length) return this.finish();
    await this.nextMap();
    this.finishCurStep();
  }

  protected override async finishCurStep(save = true): Promise<void> {
    if (save) this.mistakes.begins(this.moment(), true);
    this.state = 'checkWin';
    this.curStep++;
    await this.tell(`${this.curStep + this.#offset}`);
    const list = this.named('itemList');
    for (const [i, group] of list.children.entries())
      group.active = i === this.curStep - 1 || group.name === 'clickItem';
    list.active = true;
    this.#noteWish();
    this.state = 'waitTouch';
  }

  // ---- the way -----------------------------------------------------------------------------------

  /** She goes on, and the rooms with her. */
  protected nextMap(): Promise<void> {
    if (!this.stays.includes(this.curStep)) this._room++;
    return this.goTo(this._room, this.near.includes(this.curStep + 1));
  }

  /** She can only be carried in the room where the level lets her: elsewhere she would fly home to that one, out of sight. */
  protected async goTo(room: number, isNear = false): Promise<void> {
    this.clearEvent(this.named('moveRole'));
    const { x, y } = this.from;
    const scale = isNear ? NEAR.scale : 1;
    Object.assign(this.named('box'), isNear ? { y: this.#faceAt, height: NEAR.height } : this.reach);
    tween(this.named('moveRole'))
      .to(WALK_SECONDS, {
        x: x + room * ROOM,
        y: isNear ? NEAR.face - scale * this.#faceAt : y,
        scaleX: scale,
        scaleY: scale,
      })
      .start();
    const companion = this.dict.get('along');
    if (companion) {
      const size = isNear ? NEAR.companion.scale : 1;
      const down = isNear ? NEAR.companion.down : 0;
      tween(companion)
        .to(WALK_SECONDS, { y: this.homeOf(companion).y + down, scaleX: size, scaleY: size })
        .start();
    }
    await tween(this.named('map'))
      .to(WALK_SECONDS, { x: -room * ROOM })
      .start()
      .done();
  }

  protected override async winAnim(): Promise<void> {
    await this.tell(GOING_BACK);
    await this.won();
    await this.wait(ENDING_SECONDS);
    return this.suc(0);
  }
  protected override async loseAnim(): Promise<void> {
    await this.tell(GOING_BACK);
    await this.goTo(0);
    await this.lost();
    await this.wait(ENDING_SECONDS);
  }

  /** All went well, and she shows herself. The mark follows. */
  protected async won(): Promise<void> {
    if (this.dict.has('page_won')) {
      await tween(this.named('moveRole')).by(0.5, { x: 750 }).start().done();
      this.#isIn('page_won');
    } else await this.goTo(0);
    await this.tell('won', 'won_2', 'won_3');
  }

  /** She is back in the first room, not as she should be. */
  protected async lost(): Promise<void> {
    if (this.dict.has('page_lost')) this.#isIn('page_lost');
    await this.tell('lost');
    if (this.dict.has('page_lost_2')) this.#isIn('page_lost_2');
    await this.tell('lost_2', 'lost_3');
    if (!this.table.lines?.kicked) return;
    rollAway(this.at(this.role));
    await this.tell('kicked', 'kicked_2');
  }

  #isIn(page: string): void {
    this.enter(this.role, page as NodeName<S>, IN_PICTURE);
    this.setShown(page, true);
  }

  protected override resume(): void {
    this.finishCurStep(false);
  }

  /** The first of these looks that she has. */
  protected lookOf<Look extends string>(
    looks: { readonly [look in Look]: readonly SlotsOf<S, Role>[] },
  ): Look | undefined {
    const figure = this.figure(this.role);
    return (Object.keys(looks) as Look[]).find(look => looks[look].some(slot => figure.slotAlpha(slot as string) > 0));
  }
}
