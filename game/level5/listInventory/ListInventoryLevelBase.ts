import { boxesMeet } from '../../../engine/geometry.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { fisherYatesShuffle } from '../../common/LevelUtil.ts';
import type { LineName, NodeName, Scene } from '../../common/scene.ts';
import { type ItemCard, ItemList, type ItemRow } from '../../stagecraft/ItemList.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { StepLevel, type StepTable } from '../../stagecraft/StepLevel.ts';
import { isOn } from '../../stagecraft/shapes.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type { TipId, TipRow } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';

/** A part of the job, done with the item of the same number on the area of the same number. */
export interface ListPart<Name extends string = string> {
  /** The item flies home unless all of these are done. */
  readonly precondition?: readonly number[];
  /** … and as soon as one of these is done: it came too late. */
  readonly obstacle?: readonly number[];
  /** The part is done, and the level lost, unless all of these are done; the part itself counts. */
  readonly failJudge?: readonly number[];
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
  /** Other parts that are done with this one. */
  readonly completes?: readonly number[];
  /** Seconds until the list is open again. */
  readonly delay?: number;
}

export interface ToolRow extends ItemRow, TipRow {
  readonly id: number;
  /** The line or effect that is heard when the part is done. */
  readonly audio?: string;
}
export interface InventoryTable extends StepTable {
  readonly touchList: readonly ToolRow[];
}

const DELAY = 0.5;
/** Between the last part and the page that tells how it went. */
const PAGE_SECONDS = 0.5;

/**
 * A job done with things from a list, in an order that the player finds out. The opening and the verdict are told on
 * "page0", the job is done on "page1". The last part ends it: won when all the others are done.
 */
export abstract class ListInventoryLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  declare protected readonly table: InventoryTable;
  protected abstract readonly partInfo: { readonly [part: number]: ListPart<NodeName<S>> };
  /** Two items that make a third when one is dropped on the other's card. */
  protected readonly compound: { readonly of: readonly [number, number]; readonly makes: number } | undefined;
  /** The person whose face tells what he thinks of it, and how he takes a part that comes too early. */
  protected readonly onlooker: { readonly is: NodeName<S>; readonly whenWrong?: string } | undefined;
  /** The tip after a mistake. With "：" at its end it tells which one it was. */
  protected readonly errorTips: string | undefined;
  protected override readonly loses: Losing = { at: 1 };
  protected list!: ItemList<ToolRow>;

  // ---- start -------------------------------------------------------------------------------------

  override onLoad(): void {
    super.onLoad();
    this.state = 'init';
    this.list = this.named('nodeList1').get(ItemList)! as ItemList<ToolRow>;
    this.turnPage('page0');
  }

  override onAssetLoadedAllFinishHandle(): void {
    this.setTips(this.touchList);
    this.initNodeEvent(this.named('body1'));
    this.showPage();
  }

  protected get touchList(): readonly ToolRow[] {
    return this.table.touchList;
  }

  /** The opening. It ends with `playGame`. */
  protected async showPage(): Promise<void> {
    await this.wait(PAGE_SECONDS);
    await this.showTipNode('1_12', false);
    await this.playGame();
  }

  protected async playGame(): Promise<void> {
    await this.showTransition(() => this.turnPage('page1'));
    this.initList();
    this.state = 'waitTouch';
  }

  protected turnPage(page: 'page0' | 'page1' | 'page2'): void {
    for (const name of ['page0', 'page1', 'page2']) this.setShown(name, name === page);
  }

  // ---- the list ----------------------------------------------------------------------------------

  protected initList(): void {
    const [one, other] = this.compound?.of ?? [];
    for (const row of fisherYatesShuffle([...this.touchList])) {
      if (row.id === other || row.id === this.compound?.makes) continue;
      this.list.add(row);
      if (other !== undefined && row.id === one) this.list.add(this.rowOf(other)); // nobody can scroll with it in his hand
    }
    this.list.ready = () => this.takesTouches && !this.isTouched;
    this.list.touched = ({ row: { id } }) => {
      this.state = 'touchStart';
      this.playClickSound();
      if (this.#isRash(id) && this.table.lines?.[`warn_${id}`]) this.remark(`warn_${id}`);
    };
    this.list.returned = () => {
      if (this.state === 'touchStart') this.state = 'waitTouch';
    };
    this.list.dropped = card => this.checkIsCanSet(card);
    this.list.partnerOf = ({ id }) =>
      this.compound?.of.includes(id) ? this.compound.of.find(one => one !== id) : undefined;
  }

  /** It would lose now, or make it too late for something else: the line "warn_7" says so as soon as item 7 is touched. */
  #isRash(id: number): boolean {
    const isShutOut = ([part, { obstacle }]: [string, ListPart]) =>
      obstacle?.includes(id) === true && !this.completed.has(Number(part));
    return this.missing(id) !== undefined || Object.entries(this.partInfo as Record<string, ListPart>).some(isShutOut);
  }

  protected rowOf(id: number): ToolRow {
    return this.touchList.find(row => row.id === id)!;
  }

  /** An item let go over the scene. True when it is used up; "not_4" tells why part 4 has to wait, and "over_4" that it is too late. */
  protected checkIsCanSet(card: ItemCard<ToolRow>): boolean {
    const { id, audio } = card.row;
    if (this.#makeCompound(card)) return true;
    const area = this.dict.get(`area_${id}`);
    if (!area?.live || !isOn(card.icon, area)) return false;
    if (!this.isCanUse(id)) {
      this.tell(`${this.#isTooLate(id) ? 'over' : 'not'}_${id}`);
      return false;
    }
    this.saveDeed();
    this.partAnim(id, audio);
    return true;
  }

  protected isCanUse(id: number): boolean {
    return !this.#isTooLate(id) && (this.partInfo[id]?.precondition ?? []).every(part => this.completed.has(part));
  }
  #isTooLate(id: number): boolean {
    return (this.partInfo[id]?.obstacle ?? []).some(part => this.completed.has(part));
  }

  /** It should have been done, and can't be any more. */
  #isImpossible(id: number): boolean {
    if (this.completed.has(id)) return false;
    const { of, makes } = this.compound ?? {};
    const isMade = makes !== id || this.list.cardOf(id) || of!.every(part => this.list.cardOf(part));
    return this.#isTooLate(id) || !isMade;
  }

  /** With all that is in the list. */
  protected override moment(): () => void {
    const [goBack, rows] = [super.moment(), this.list.cards.map(({ row }) => row)];
    return () => {
      goBack();
      this.list.refill(rows);
    };
  }

  #makeCompound(card: ItemCard<ToolRow>): boolean {
    const recipe = this.compound;
    if (!recipe?.of.includes(card.row.id)) return false;
    const other = this.list.cardOf(recipe.of.find(id => id !== card.row.id)!);
    if (!other || !boxesMeet(card.icon.worldBox(), other.node.worldBox())) return false;
    this.list.change(other, this.rowOf(recipe.makes));
    this.state = 'waitTouch';
    return true;
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const card = this.list.cardOf(Number(step));
    const area = this.dict.get(`area_${step}`);
    const [one, other] = (this.compound?.makes === Number(step) ? this.compound.of : []).map(id =>
      this.list.cardOf(id),
    );
    if (one && other && this.isCanUse(Number(step)))
      return { thing: other.icon, gesture: 'carry', onto: one.node, done: 0 };
    if (!card || !area) return super.wayTo(step);
    const isHarmful = this.missing(card.row.id) !== undefined && !this.tipHelper?.isFailTips;
    if (!this.isCanUse(card.row.id) || isHarmful) return undefined;
    return { thing: card.icon, gesture: 'carry', onto: area };
  }

  protected override used({ id }: Use<NodeName<S>>): void {
    if (id === undefined) this.state = this.state === 'over' ? 'over' : 'waitTouch';
    else this.partAnim(id, this.rowOf(id)?.audio);
  }

  // ---- parts -------------------------------------------------------------------------------------

  /** The part that should have been done before this one, so that it loses the level. The last part needs all others. */
  protected missing(id: number): number | undefined {
    const isLast = id === this.touchList.at(-1)!.id;
    const needed = [...(this.partInfo[id]?.failJudge ?? []), ...(isLast ? Object.keys(this.partInfo).map(Number) : [])];
    return needed.find(part => part !== id && !this.completed.has(part));
  }

  /** The part is done: its tool comes, works and goes. The line "no_6" tells what is wrong without part 6. */
  protected partAnim(id: number, audio?: string): void {
    const part = this.partInfo[id] ?? {};
    const missing = this.missing(id);
    const fault = `no_${missing}`;
    this.state = 'checkWin';
    this.tipHelper?.delete(id);
    this.playPropAudio(this.table.lines?.[fault] ? fault : audio);
    this.setShown(`part_${id}`, true);
    const looks = missing === undefined ? part.looks : this.onlooker?.whenWrong;
    if (this.onlooker && looks) this.figure(this.onlooker.is).play(looks);
    this.#work(part);
    for (const done of [id, ...(part.completes ?? [])]) this.completed.add(done);
    this.check(id, part.delay ?? DELAY);
  }

  async #work(part: ListPart<NodeName<S>>): Promise<void> {
    const { tool, works, fadeIn = [], fadeOut = [], does, afterwards } = part;
    does?.();
    if (tool) await this.dealShowPlayAnim(tool, works);
    for (const name of fadeOut) this.playFadeOutAnim(name);
    for (const name of fadeIn) this.playFadeInAnim(name);
    afterwards?.();
  }

  /** A line of the scene is spoken while the work goes on; anything else is only heard. */
  protected playPropAudio(audio: string | undefined): void {
    if (!audio) return;
    if (this.table.lines?.[audio]) this.speak(audio as LineName<S>);
    else this.playSound(audio);
  }

  /** After each part: lost by its judgement, decided by the last part, or the list opens again. */
  protected async check(id: number, delay: number): Promise<void> {
    const ends = this.completed.has(this.touchList.at(-1)!.id);
    const missing = this.missing(id);
    if (ends || missing !== undefined) this.state = 'over';
    await this.wait(delay);
    if (missing !== undefined && !(await this.mistake(this.#tipOf(missing)))) return;
    const lost = Object.keys(this.partInfo)
      .map(Number)
      .find(part => this.#isImpossible(part));
    if (lost !== undefined && !ends) this.tellMistake(this.#tipOf(lost));
    if (ends) this.finish();
    else if (this.state === 'checkWin' || missing !== undefined) this.state = 'waitTouch';
  }

  /** The step that should have been done. */
  #tipOf(step: number): string {
    const tip = this.errorTips?.endsWith('：') ? (this.tipHelper?.getData(step)?.tips ?? '') : '';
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
    this.list.node.active = false;
  }

  /** The list closes, and the first page, or one of its own, tells how it went. */
  protected async settle(page: 'page0' | 'page2' = 'page0'): Promise<void> {
    this.closeList();
    await this.wait(PAGE_SECONDS);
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
