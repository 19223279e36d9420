import { boxHolds, distance, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { followLine } from '../../stagecraft/cues.ts';
import { type Gesture, TAP_REACH } from '../../stagecraft/gestures.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import { personAt } from '../../stagecraft/seenAt.ts';
import { isSeen } from '../../stagecraft/shapes.ts';
import { type ListTable, TimedListLevelBase } from '../../stagecraft/TimedListLevelBase.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type { TipId, TipRow } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';

/** A question, and the things that are meant. */
export interface Round<Name extends string = string> {
  readonly asks: string;
  readonly picks: readonly Name[];
  /** From then on only these things are there. */
  readonly board?: readonly Name[];
}
export interface AskTable extends ListTable {
  readonly rounds: readonly Round[];
  /** The names of the things, as they are read. */
  readonly names: Readonly<Record<string, string>>;
}

/** A thumb that lands so far beside a thing may still have meant it, unless it is so far within another one. */
const [GAP, RIM] = [40, 16] as const;
const SHAKES = 3;
const FLIGHT_SECONDS = 0.35;
const IN_HAND = 0.8;

/**
 * Somebody asks for one thing after another, and whatever is meant has to be touched. What is asked for stands on "ask" until it
 * is found, and flies to "basket". The lines "start" and "win", "win2" … open and close it, "round_3" begins the third round,
 * "board_3" clears the things away before it,
 * and a thing may have a line of its own. With a "shuo" the wishes are only said, as the lines "round_1" …, and it repeats them.
 */
export class AskingLevelBase<S extends Scene = Scene> extends TimedListLevelBase<S> {
  declare protected readonly table: AskTable;
  protected override readonly cheerSeconds: number = 1;
  protected readonly found = new Set<string>();
  protected turn = -1;
  protected get round(): Round | undefined {
    return this.rounds[this.turn];
  }

  protected get rounds(): readonly Round[] {
    return this.table.rounds;
  }

  override onAssetLoadedAllFinishHandle(): void {
    super.onAssetLoadedAllFinishHandle();
    this.#open();
  }

  protected override initUI(): void {
    this.initNodeEvent(this.named('things'));
  }

  /** Written words can be read meanwhile; spoken ones come after them. */
  async #open(): Promise<void> {
    const isSaid = this.dict.has('shuo');
    if (!isSaid) this.#next();
    else {
      this.state = 'checkWin';
      this.#lay(this.rounds[0]!);
    }
    await this.tell('start', 'start2');
    if (isSaid) await this.#next();
  }

  #lay({ board }: Round): void {
    if (board) for (const name of Object.keys(this.table.names)) this.setShown(name, board.includes(name));
  }

  protected override initNewTips(): void {
    const rows = this.rounds.flatMap(({ picks }) =>
      picks.map((name): TipRow => ({ id: name, tips: this.tipFor(name) })),
    );
    this.setTips(rows);
  }
  protected tipFor(name: string): string {
    return toTap(this.table.names[name]!);
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const thing = this.dict.get(String(step));
    if (!thing || !this.isWanted(String(step))) return undefined;
    return { thing, gesture: 'tap' };
  }

  protected isWanted(name: string): boolean {
    return this.round?.picks.includes(name) === true && !this.found.has(name);
  }
  /** Nothing more is wanted before the next round. */
  protected get isAnswered(): boolean {
    return this.round!.picks.every(name => this.found.has(name));
  }

  protected override boxOf(thing: Node): Handling<NodeName<S>> {
    const isNamed = thing.name in this.table.names;
    const isOnAsker = isNamed && !isSeen(thing) && !this.isWanted(thing.name); // nothing that anybody would choose
    if (thing.name === 'shuo' || isOnAsker)
      return { stays: true, does: () => void this.tell(`round_${this.turn + 1}`) };
    return isNamed ? { stays: true, does: () => this.#tap(thing) } : super.boxOf(thing);
  }

  /** No hand shows how to touch a thing that nobody has asked for, as that may cost a heart. */
  override gestureOn(thing: Node): Gesture | undefined {
    return thing.name in this.table.names && !this.isWanted(thing.name) ? undefined : super.gestureOn(thing);
  }

  /** Who pulls a thing to somebody has chosen it as well. */
  protected override handleTouchNode(thing: Node, touch: Touch): void {
    const isPulled = thing.name in this.table.names && distance(touch.at, touch.startAt) > TAP_REACH;
    const isAtSomebody = (at: Point) => personAt(this.named('game'), at) !== undefined;
    if (isPulled && isAtSomebody(touch.at) && !isAtSomebody(touch.startAt)) this.#tap(thing);
    else if (this.#costs(thing)) this.#tapBeside(thing, touch);
    else super.handleTouchNode(thing, touch);
  }
  #costs({ name }: Node): boolean {
    return name in this.table.names && !this.isWanted(name) && this.mistakes.rule.at !== undefined;
  }
  /** In the gap between two things the one that is wanted is meant, and otherwise none, as the other one costs a heart. */
  #tapBeside(thing: Node, touch: Touch): void {
    const isNear = (one: Node, reach: number) => {
      const { x, y, width, height } = (one.child('look') ?? one).worldBox();
      const box = { x: x - reach, y: y - reach, width: width + 2 * reach, height: height + 2 * reach };
      return boxHolds(box, touch.at);
    };
    const isMeant = (one: Node) => one.live && this.isWanted(one.name) && isNear(one, GAP);
    const meant = isNear(thing, -RIM) ? undefined : this.named('things').children.find(isMeant);
    if (meant || isNear(thing, 0)) super.handleTouchNode(meant ?? thing, touch);
  }

  /** The next one is asked for by then. */
  override meantFor(): string {
    return `${this.turn}`;
  }

  #tap(thing: Node): void {
    if (this.isWanted(thing.name)) this.#find(thing);
    else this.miss(thing);
  }

  protected miss(thing: Node): void {
    this.playRemoteSound(AUDIO_URL.ERROR);
    tween(thing).by(0.06, { x: 10 }).by(0.06, { x: -10 }).repeat(SHAKES).start();
    super.refuse(thing, thing.worldPosition);
    this.missed();
  }

  async #find(thing: Node): Promise<void> {
    this.found.add(thing.name);
    this.tipHelper?.delete(thing.name);
    this.playRemoteSound(AUDIO_URL.SUC);
    const isLast = this.isAnswered;
    if (isLast) this.state = 'checkWin';
    if (!this.table.lines?.[thing.name]) followLine(this.dict, thing.name);
    const said = this.tell(thing.name);
    this.clearEvent(thing);
    await this.putAway(thing, said);
    if (!isLast) return;
    await said;
    this.#next();
  }

  /** Whoever asked holds a thing that has been found until all is said about it. */
  protected async putAway(thing: Node, said: Promise<unknown>): Promise<void> {
    const basket = this.dict.get('basket');
    if (!basket) return;
    const to = thing.parent!.toLocal(basket.worldPosition);
    await tween(thing)
      .to(FLIGHT_SECONDS, { ...to, scaleX: IN_HAND, scaleY: IN_HAND }, 'quadIn')
      .start()
      .done();
    await said;
    thing.active = false;
  }

  async #next(): Promise<void> {
    const round = this.rounds[++this.turn];
    if (!round) return this.finish();
    if (this.turn > 0) await this.tell(`board_${this.turn + 1}`);
    this.#lay(round);
    await this.announce(round);
    this.state = 'waitTouch';
    this.#isAsking = true;
    await this.tell(`round_${this.turn + 1}`);
    this.#isAsking = false;
  }
  #isAsking: Fleeting = false;
  /** Whoever has only tapped through her words hears what she asks for next. */
  override refuse(thing: Node | undefined, at: Point): void {
    if (!this.#isAsking) super.refuse(thing, at);
  }

  protected announce({ asks }: Round): void | Promise<void> {
    this.setText('ask', asks);
  }

  protected override get isComplete(): boolean {
    return this.turn >= this.rounds.length - 1 && (!this.round || this.isAnswered);
  }
  protected override ending(): Promise<void> {
    this.setShown('askPlate', false);
    return super.ending();
  }
}
