import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type { ActsOf, NodeName, Scene, SlotsOf } from '../../common/scene.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { WallLevelBase, type WallRow, type WallTable } from '../../stagecraft/WallLevelBase.ts';
import type { Change, WayTo } from '../../stagecraft/ZovivLevelBase.ts';

/**
 * The two things on the wall of a step, and the seat in which the first of the two people must sit to get the right one. It is
 * 0 where neither is right, but what the two are together, wherever they sit.
 */
export interface SwapRow extends WallRow {
  readonly right: 0 | 1 | 2;
}

const TOGETHER = 100;
const ROLES = [1, 2] as const;
/** A wall that opens waits so long for whoever still looks. */
const GUIDE_SECONDS = 3;

type First<S> = SlotsOf<S, 'nv1' & NodeName<S>>;
type Second<S> = SlotsOf<S, 'nv2' & NodeName<S>>;
/** What is seen at once, and `later`, when the two have spoken. */
interface Effect<Slots extends string = string> extends Change<Slots> {
  readonly later?: Change<Slots>;
}
/** The effect of a thing on the one who gets it, or on the first and on the second of them. */
export type Outcome<S> = Effect<First<S> & Second<S>> | readonly [first: Effect<First<S>>, second: Effect<Second<S>>];

/** How two people take what the walls bring, where that is not as usual. */
export interface SwapRules extends Pick<WallTable, 'lostWith'> {
  /** Written on the dark between the beginning and the walls. */
  readonly caption?: string;
  /** After a wall the second one speaks first. */
  readonly secondFirst?: true;
  /** Of what is slid together on a wall only speaks who takes it. */
  readonly takerAlone?: true;
  /** Ends that are not played elsewhere. */
  readonly endsHere?: readonly ('won' | 'lost')[];
  /** Whoever got the wrong thing looks as before once he has spoken. */
  readonly takesOff?: true;
}
type Effects = Effect | readonly [first: Effect, second: Effect];
export interface SwapTable extends WallTable, SwapRules {
  readonly levelConfig: readonly SwapRow[];
  /** By steps: what comes of the left thing, of the right one, and of both together. */
  readonly looks?: { readonly [step: number]: readonly [left: Effects, right: Effects, both?: Effects] };
  /** Things that people hold up while they speak of them, and then put down. */
  readonly inHand?: readonly string[];
  /** Where the two stand when it is lost, if that is elsewhere. */
  readonly lostAt?: readonly (readonly [x: number, y: number] | null)[];
}

const isPair = (outcome: Outcome<Scene>): outcome is readonly [Effect, Effect] => Array.isArray(outcome);

/**
 * Two people side by side who need opposite things, and walls that bring one thing for each seat. The player swaps the two
 * before a wall arrives. Whoever gets the wrong thing takes it all the same, and the ending tells what came of it.
 *
 * The scene tells what the walls bring and what is seen of it. Lines are "begin", "start", then "won" or "lost", each with
 * "_2" and "_3" where there is more to say, and people do "at_won" with a line.
 */
export class SeatSwapLevelBase<S extends Scene = Scene> extends WallLevelBase<S> {
  declare protected readonly table: SwapTable;
  /**
   * By steps: what the left thing does, and the right one, and what
   * both do together to whoever takes them, or to the first of the two.
   */
  protected get outcomes(): {
    readonly [step: number]: readonly [left: Outcome<S>, right: Outcome<S>, both?: Outcome<S>];
  } {
    return (this.table.looks ?? {}) as { [step: number]: [Outcome<S>, Outcome<S>, Outcome<S>?] };
  }
  protected override readonly role = 'role1' as NodeName<S>;
  override curStep = 1;
  override _roleSeat: 1 | 2 = 1;
  override readonly _rolePosX: readonly [number, number, number] = [0, -150, 150];
  override readonly _wallFarScale: number = 0.62;
  /** So long a wall takes to come down to the two, if not as long as its way. */
  protected readonly flightSeconds: number | undefined = 6;
  protected hasSwapped = false;

  protected override initAllEvent(): void {
    super.initAllEvent();
    this.rememberHome(this.named('role2'));
  }

  protected async startGame(): Promise<void> {
    await this.tell('begin', 'begin_2', 'begin_3');
    await this.map1To2(undefined, this.table.caption);
  }

  override isQuestion(line: string): boolean {
    return line.startsWith('hint_');
  }

  protected async map1To2(change?: () => void, caption?: string): Promise<void> {
    await this.cut('map1', 'map2', change, caption);
    await this.tell('start', 'start2');
    this.updateWall();
  }

  // ---- seats -------------------------------------------------------------------------------------

  /** Any swipe swaps the two, whichever way it goes. */
  protected override swipeRole(_seat: 1 | 2): void {
    if (!this.ongoing.has('swaps')) this.takeSeat(this._roleSeat === 1 ? 2 : 1);
  }

  protected override async toSeat(seat: 1 | 2): Promise<void> {
    this.ongoing.add('swaps');
    this.hasSwapped = true;
    this.glide('role1' as NodeName<S>, this.seatAt(seat));
    await this.glide('role2' as NodeName<S>, this.seatAt(seat === 1 ? 2 : 1));
    this.ongoing.delete('swaps');
  }

  /**
   * A touch on what hangs there changes nothing, and is no mistake either: it may well be the right thing for whoever stands there.
   */
  override refuse(thing: Node | undefined, at: Point): void {
    const touched = this.isHandEmpty && [this.item(1), this.item(2)].find(item => item.live && isAt(at, item));
    if (this.state !== 'waitTouch' || !touched) super.refuse(thing, at);
    else if (!this.showOpening()) {
      this.playClickSound();
      tween(touched).to(0.08, { scale: 1.08 }).to(0.14, { scale: 1 }).start();
    }
  }

  /** Players who have made them change places need not wait. Where that does no good, a hand shows what the wall wants. */
  protected override takeSeat(seat: 1 | 2): void {
    super.takeSeat(seat);
    if (this.flightSeconds === undefined) return;
    if (!this.mustOpen || this.isOut) this.hurryOnceSeen();
    else if (this.wallRow.right === 0) this.showOpening();
  }

  // ---- the wall ----------------------------------------------------------------------------------

  protected get wallRow(): SwapRow {
    return this.getLevelData(this.table.levelConfig, this.curStep);
  }

  /** Where one of the two things on the wall is right, it needn't be opened, and is right for both people when it is. */
  protected get mustOpen(): boolean {
    const { opening, right, stands } = this.wallRow;
    return opening !== undefined && (right === 0 || stands !== undefined);
  }

  protected updateWall(): void {
    const { right } = this.wallRow;
    this.fillWallFrom(this.wallRow);
    this.state = 'waitTouch';
    this.approach(() => this.checkWin());
    this.tell(`hint_${this.curStep}`);
    if (this.mustOpen) this.holdWall(this.wait(GUIDE_SECONDS));
    if (this.hasSwapped || this.mustOpen || this._roleSeat === right) return;
    // The first wall for which they must swap waits for the player, while a hand shows how.
    this.showGuideAnimAction();
    this.holdWall(this.nextTouch());
  }

  protected override approach(arrive: () => void): void {
    const lands = () => {
      this.setShown('msg', false);
      arrive();
    };
    super.approach(lands, this.flightSeconds);
  }

  /** After the last wall nothing is to be done any more. */
  protected override wayTo(): WayTo | undefined {
    if (this.isComplete) return undefined;
    const { right } = this.wallRow;
    return this.wayToItem(right === 0 || (this.mustOpen && !this.isOut) ? 0 : this.thingAt(right));
  }

  /** The wall has arrived: what it brings to the role is judged. */
  protected override async checkWin(): Promise<void> {
    const [step, { right }] = [this.curStep, this.wallRow];
    const isTaken = (!this.mustOpen || this.isOut) && right === (this._sureFire ? 0 : this._roleSeat);
    const isRight = isTaken || (!this.mustOpen && this._sureFire);
    this.state = 'checkWin';
    this.stopGuideAnimAction();
    this.playFadeOutAnim('wall' as NodeName<S>);
    this.saveDeed();
    this.passed = step;
    if (isRight) this.tipsDelete(step);
    else {
      this.got.push(`${step}`);
      this.wrong(step);
    }
    const before = ROLES.map(role => this.#nv(role).look);
    const later = this.#take(step);
    this.verdict(isRight, this.named('HSlideRole'));
    this.feel(isRight);
    const putDown = (role: 1 | 2) => {
      this.#putDown(role, isRight);
      if (!isRight && this.table.takesOff) this.#nv(role).look = before[role - 1]!;
    };
    await this.#talk(isRight ? this.rightTalk(step) : this.wrongTalk(step), putDown);
    for (const role of ROLES) putDown(role);
    for (const change of later) change();
    if (isRight) await this.tell(...['', '_2', '_3', '_4', '_5', '_6'].map(n => `next_${step}${n}`));
    await this.wait(0.5);
    if (!isRight || step < this.rows.length) this.calm(); // whoever is cured stays so
    await this.wait(1);
    this.finishCurStep();
  }

  /**
   * The left thing is for whoever sits left. What they are together may stand in front of one of them. Answers with what comes
   * of it later.
   */
  #take(step: number): readonly (() => void)[] {
    const [left, right, both] = this.outcomes[step]!;
    if (this._sureFire) return both ? ROLES.slice(0, isPair(both) ? 2 : 1).map(role => this.#wear(role, both)) : [];
    return ([1, 2] as const).flatMap(seat => {
      const thing = this.thingAt(seat);
      const outcome = [both, left, right][thing];
      return outcome && this.item(thing).active ? this.#wear(seat === this._roleSeat ? 1 : 2, outcome) : [];
    });
  }
  #wear(taker: 1 | 2, outcome: Outcome<S>): () => void {
    const { later = {}, ...now } = isPair(outcome) ? outcome[taker - 1]! : outcome;
    const wear = (change: Change) =>
      this.change(`nv${taker}` as NodeName<S>, change as Change<SlotsOf<S, NodeName<S>>>);
    wear(now);
    return () => wear(later);
  }
  #nv(role: 1 | 2): Skeleton {
    return this.figure(`nv${role}` as NodeName<S>);
  }
  #holds(role: 1 | 2): readonly string[] {
    return (this.table.inHand ?? []).filter(slot => this.#nv(role).slotAlpha(slot) === 1);
  }
  /** The hand sinks, and nothing is left in it. */
  #putDown(role: 1 | 2, isRight: boolean): void {
    const [figure, held] = [this.#nv(role), this.#holds(role)];
    for (const slot of held) figure.setSlot(slot, 0);
    if (held.length > 0) figure.play(isRight ? 'right' : 'wrong');
  }

  /** The speakers after a wall, in turn. Of two who are given something together only the one who takes it may speak. */
  protected get speakers(): readonly (1 | 2)[] {
    const { stands } = this.wallRow;
    if (this.table.takerAlone && this.isOut && stands) return [stands === this._roleSeat ? 1 : 2];
    return this.table.secondFirst ? [2, 1] : [1, 2];
  }
  async #talk(record: string, afterwards: (role: 1 | 2) => void): Promise<void> {
    for (const role of this.speakers) {
      await this.tell(`${record}_${role}`);
      afterwards(role);
    }
  }

  /** How the two take it. */
  protected feel(isRight: boolean): void {
    this.#both(isRight ? 'right' : 'wrong');
  }
  protected calm(): void {
    this.#both('animation');
  }
  /** "right_up" is "right" with something in the hand. */
  #both(act: string): void {
    for (const role of ROLES) {
      const all = this.#holds(role).length > 0 ? `${act}_up` : act;
      this.playAnimation(`nv${role}` as NodeName<S>, all as ActsOf<S, NodeName<S>>);
    }
  }

  protected rightTalk(step: number): string {
    return `${step}`;
  }
  /** The two lines that are said to a wrong step: "13_1" and "13_2" after the third. */
  protected wrongTalk(step: number): string {
    return `1${step}`;
  }

  // ---- endings -----------------------------------------------------------------------------------

  protected override get isComplete(): boolean {
    return this.passed >= this.rows.length;
  }
  protected override finishCurStep(): void {
    this.curStep++;
    if (this.curStep <= this.rows.length) this.updateWall();
    else this.finish();
  }

  /** With the line "over" they step together before the clean end, and are gone in a puff. */
  protected override async winAnim(): Promise<void> {
    if (this.table.lines?.over) {
      this.glide('role1' as NodeName<S>, { x: -TOGETHER });
      await this.glide('role2' as NodeName<S>, { x: TOGETHER });
      await this.tell('over', 'over_2');
      await this.dealShowPlayAnim('smoke' as NodeName<S>);
    }
    await this.#end('won');
    return this.suc(0.5);
  }
  protected override loseAnim(): Promise<void> {
    return this.#end('lost');
  }
  async #end(how: 'won' | 'lost'): Promise<void> {
    if (this.table.endsHere?.includes(how)) {
      await this.tell(how, `${how}_2`, `${how}_3`);
      return;
    }
    await this.cut('map2' as NodeName<S>, 'map3' as NodeName<S>, () => {
      this.setShown('page_lost', how === 'lost'); // where a spoilt play ends elsewhere
      for (const who of [1, 2] as const) {
        if (!this.dict.has(`end${who}`)) continue;
        this.copyLook(`nv${who}` as NodeName<S>, `end${who}` as NodeName<S>);
        const lostAt = how === 'lost' && this.table.lostAt?.[who - 1];
        if (lostAt) this.named(`end${who}`).position = { x: lostAt[0], y: lostAt[1] };
      }
    });
    await this.tell(...(how === 'lost' ? this.lostLines : ['won', 'won_2', 'won_3', 'won_4']));
  }

  protected override resume(): void {
    super.resume();
    this._roleSeat = 1;
    for (const role of ['role1', 'role2']) this.named(role).position = this.homeOf(this.named(role));
    this.updateWall();
  }
}
