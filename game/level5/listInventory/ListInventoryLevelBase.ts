import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import type { LineName, NodeName, Scene } from '../../common/scene.ts';
import { LongShelf } from '../../stagecraft/LongShelf.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { StepLevel } from '../../stagecraft/StepLevel.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { Telling, WayTo } from '../../stagecraft/ZovivLevelBase.ts';

/** What is seen of a part of the job. */
interface ListPart<Name extends string = string> {
  /** The tool at work: it plays once, or for so many seconds, and goes. */
  readonly tool?: Name;
  readonly works?: number;
  /** Things that the tool leaves behind, and those that it does away with. */
  readonly fadeIn?: readonly Name[];
  readonly fadeOut?: readonly Name[];
  /** How the onlooker takes it: an animation of his. */
  readonly looks?: string;
  /** Plays along from the start of the part. */
  readonly does?: () => void;
  /** Plays when the tool has gone. */
  readonly afterwards?: () => void;
  /** Seconds until the next thing can be taken. */
  readonly delay?: number;
}

const DELAY = 0.5;
/** Between the last part and the page that tells how it went. */
const PAGE_SECONDS = 0.5;

/**
 * A job done with things from a shelf, in an order that the player finds out. The opening and the verdict are told on
 * "page0", the job is done on "page1". The last part ends it: won when all the others are done.
 */
export abstract class ListInventoryLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  protected abstract readonly partInfo: { readonly [part: number]: ListPart<NodeName<S>> };
  /** The person whose face tells what he thinks of it, and how he takes a part that comes too early. */
  protected readonly onlooker: { readonly is: NodeName<S>; readonly whenWrong?: string } | undefined;
  /** The tip after a mistake. With "：" at its end it tells which one it was. */
  protected readonly errorTips: string | undefined;
  /** Things that can be put together lie side by side. */
  protected readonly sideBySide: readonly (readonly string[])[] = [];
  protected override readonly loses: Losing = { at: 1 };
  /** What was let go in vain is home at once. */
  override speed = 4000;
  override placesAreExact = true;

  // ---- start -------------------------------------------------------------------------------------

  override onLoad(): void {
    super.onLoad();
    this.state = 'init';
    this.turnPage('page0');
  }

  override onAssetLoadedAllFinishHandle(): void {
    this.initTips();
    this.initNodeEvent(this.named('page1'));
    this.named('shelfCards').get(LongShelf)!.mix(this.sideBySide);
    this.showPage();
  }

  /** The opening. It ends with `playGame`. */
  protected async showPage(): Promise<void> {
    await this.wait(PAGE_SECONDS);
    await this.showTipNode('1_12', false);
    await this.playGame();
  }

  protected async playGame(): Promise<void> {
    await this.showTransition(() => this.turnPage('page1'));
    this.state = 'waitTouch';
  }

  protected turnPage(page: 'page0' | 'page1' | 'page2'): void {
    for (const name of ['page0', 'page1', 'page2']) this.setShown(name, name === page);
  }

  // ---- the order of the parts --------------------------------------------------------------------

  /** It would lose now, or make it too late for something else. */
  #isRash(id: number): boolean {
    const isOpen = (part: number | string) => !this.isDone(part) && !this.ended.includes(part);
    return this.isTrap(id) || this.row(id)?.ends?.some(isOpen) === true;
  }
  /** What comes too early is a riddle, and no trap. */
  protected override isHarmful({ id }: Use<NodeName<S>>): boolean {
    return id !== undefined && this.isTrap(id);
  }
  /** Nobody shakes his head at a thing before it has done harm. */
  protected override foretell(): void {}
  /** Tips lead to nothing rash, until something has gone wrong. */
  protected override wayTo(step: TipId): WayTo | undefined {
    return this.#isRash(Number(step)) && !this.tipHelper!.isFailTips ? undefined : super.wayTo(step);
  }
  protected override isToDo(id: number): boolean {
    return !this.completed.has(id);
  }

  /** The line "warn_item7" is said when thing 7 is lifted, and would be rash. */
  protected override lift(thing: Node): void {
    super.lift(thing);
    this.playClickSound();
    const line = `warn_${thing.name}`;
    if (this.table.lines?.[line] && this.#isRash(Number(thing.name.replace('item', '')))) this.remark(line);
  }
  /** No other thing gives a sign that it comes first. */
  protected override tellEarly(step: TipId, at: Point): void {
    if (this.table.lines?.[`not_${step}`]) this.tell(`not_${step}`);
    else super.tellEarly(step, at);
  }
  /** The line "over_4" tells that it is too late for thing 4. */
  override refuse(thing: Node | undefined, at: Point): void {
    const late = this.ended.find(id => thing?.name === `item${id}`);
    if (this.table.lines?.[`over_${late}`]) this.remark(`over_${late}`);
    else super.refuse(thing, at);
  }

  // ---- parts -------------------------------------------------------------------------------------

  /** Ends with the line about the last part. */
  #comment: Promise<void> | undefined;

  /** The last part ends it. */
  protected override get isComplete(): boolean {
    return this.completed.has(Number(this.rows.at(-1)!.id));
  }

  /** The line "no_6" tells what is wrong without part 6. */
  protected override react(id: number): Promise<void> {
    const { looks, delay = DELAY } = this.partInfo[id] ?? {};
    const [missing] = this.missingFor({ id });
    this.#comment = this.tell(this.table.lines?.[`no_${missing}`] ? `no_${missing}` : `${id}`);
    const face = missing === undefined ? looks : this.onlooker?.whenWrong;
    if (this.onlooker && face) this.figure(this.onlooker.is).play(face);
    this.partAnim(id);
    return this.wait(delay);
  }

  /** The tool comes, works and goes. */
  protected async partAnim(id: number): Promise<void> {
    const { tool, works, fadeIn = [], fadeOut = [], does, afterwards } = this.partInfo[id] ?? {};
    does?.();
    if (tool) await this.dealShowPlayAnim(tool, works);
    for (const name of fadeOut) this.playFadeOutAnim(name);
    for (const name of fadeIn) this.playFadeInAnim(name);
    afterwards?.();
  }

  protected override fallFor(part: number, told?: Telling): Promise<boolean> {
    return super.fallFor(part, told, this.#tipOf(this.missingFor({ id: part })[0]!));
  }
  protected override checkWin(): Promise<void> | void {
    const lost = this.ended.find(part => !this.isDone(part));
    if (lost !== undefined) this.tellMistake(this.#tipOf(lost));
    return super.checkWin();
  }
  /** The part should have been done. */
  #tipOf(part: TipId): string {
    const tip = this.errorTips?.endsWith('：') ? this.row(part)!.tips : '';
    return `${this.errorTips ?? ''}${tip}`;
  }

  // ---- figures and lines -------------------------------------------------------------------------

  /** The figures of a group do their work one after the other. `then` follows each. */
  protected playInTurn(group: NodeName<S>, every: number, then: (index: number) => void): void {
    for (const [index, { name }] of this.at(group).children.entries()) {
      this.after(every * index, () => this.dealShowPlayAnim(name as NodeName<S>).then(() => then(index)));
    }
  }

  /** A line of the opening or an ending with what is answered to it: "1_12", "1_12_2", "1_12_3". */
  protected async showTipNode(line: string, silence = true): Promise<void> {
    if (silence) this.stopLevelAllSound();
    await this.speak(line as LineName<S>);
    for (let n = 2; this.table.lines?.[`${line}_${n}`]; n++) await this.speak(`${line}_${n}` as LineName<S>);
  }

  // ---- endings -----------------------------------------------------------------------------------

  protected closeList(): void {
    this.hide('shelfCards' as NodeName<S>);
  }

  /** The shelf closes, and when all is said, the first page, or one of its own, tells how it went. */
  protected async settle(page: 'page0' | 'page2' = 'page0'): Promise<void> {
    this.closeList();
    await Promise.all([this.wait(PAGE_SECONDS), this.#comment]);
    this.turnPage(page);
  }

  protected override async loseAnim(): Promise<void> {
    await this.settle();
    this.#judge('js_lose', 'animation3');
    this.after(0.8, () => this.playSound('13'));
    await this.showTipNode('1_13', false);
  }

  protected override async winAnim(): Promise<void> {
    await this.settle();
    this.#judge('js_win', 'animation2');
    await this.showTipNode('1_14');
    this.playRight(undefined, 2);
  }

  /** Shows the result, where the scene has something for it. */
  #judge(result: 'js_win' | 'js_lose', animation: 'animation2' | 'animation3'): void {
    this.setShown(result, true);
    this.named('jiesuan')
      .get(Skeleton)!
      .play(animation, result === 'js_win');
  }
}
