import type { Node } from '../../../engine/node.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { cuesOf } from '../../stagecraft/deeds.ts';
import { LongShelf } from '../../stagecraft/LongShelf.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { isStep, StepLevel, type StepRow, type StepTable } from '../../stagecraft/StepLevel.ts';
import { corrected, missed } from '../../stagecraft/tipWords.ts';
import { type Handling, type Use, usesOf } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { Telling } from '../../stagecraft/ZovivLevelBase.ts';

interface ChapterRow extends StepRow {
  /** The chapter of the step; without one it belongs to the first. */
  readonly chapter?: number;
}

/** How a story of fixes is told, where that is not as usual. */
export interface EventRules {
  /** Things on the shelf lie in the order in which the scene has them, and not in another one each time. */
  readonly inTableOrder?: true;
  /** After the opening the first of the wishes is said. */
  readonly wishesFirst?: true;
  /** This step ends it all, whatever is done by then. */
  readonly last?: number;
}
export interface EventTable extends StepTable, EventRules {
  readonly rows?: readonly ChapterRow[];
}

const POINTS = 10;
/** So long a caption on the black cover can be read. */
const CAPTION_SECONDS = 1.3;
const VIEWFINDER_SECONDS = 1.5;

/**
 * A scene in which much is wrong. Each fix has its line and its points; when all is well the photo is taken, or the closing
 * lines are spoken. The first wrong move loses, and for good, unless the scene has another rule.
 *
 * Things that the scene names after a step or a line need no code: with step 3, "before_3" goes and "after_3" comes, and so do
 * "before_win" and "after_win" with the line "win". Whoever has an animation "at_win" does that from then on, or "once_win"
 * only once.
 *
 * Some stories have chapters: once all steps of the first are done, those of the second are possible. That begins with its lines
 * "scene2", "scene2_2" …; where there is a group "scene2", it takes the place of "scene1" before. What the level's table says of
 * a group holds for everything in it that has no entry of its own.
 */
export class RegisterEventLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  declare protected readonly table: EventTable;
  override doubleTapSeconds = 0.6;
  override swipeReach = 8;
  override swipesAtOnce = true;
  override waitsForReturn = true;
  /** The chapter that is told now. */
  chapter = 1;
  /** The words on the black cover before a chapter. */
  protected readonly captions: { readonly [chapter: number]: string } = {};
  protected override readonly loses: Losing = { at: 1 };
  protected override get offer(): string {
    return '点击复活按钮复活到错误操作前';
  }

  // ---- start -------------------------------------------------------------------------------------

  override onLoad(): void {
    super.onLoad();
    this.named('game').opacity = 0;
  }

  override onLevelReady(): void {
    this.init();
  }

  protected async init(): Promise<void> {
    this.initTips();
    this.initNode();
    this.named('game').opacity = 255;
    await this.opening();
    this.state = 'waitTouch';
  }

  /** Things on the shelf lie in another order each time, unless the scene says `data: { inTableOrder: true }`. */
  protected initNode(): void {
    this.initNodeEvent(this.named('maskNode'));
    this.showProgress();
    if (!this.table.inTableOrder) this.dict.get('shelfCards')?.get(LongShelf)?.mix(this.sideBySide);
  }
  /** Things that lie together on the shelf. */
  protected get sideBySide(): readonly (readonly string[])[] {
    return [];
  }

  /** Before anything can be touched. */
  protected async opening(): Promise<void> {
    await this.tell('start', 'start2');
    if (this.table.wishesFirst) await this.tell(...this.wishNow());
  }

  // ---- fixes -------------------------------------------------------------------------------------

  protected override used({ id }: Use<NodeName<S>>): void {
    if (this.state === 'over') return;
    if (id === undefined) this.checkWin();
    else {
      this.changeWith(id);
      this.takeStep(id);
    }
  }

  /** The next fix, the next chapter, or the end. */
  protected override checkWin(): Promise<void> | void {
    const isTurned = !this.isComplete && !this.rows.some(row => this.isOpen(row)) && this.#hasNext;
    return isTurned ? this.turnPage() : super.checkWin();
  }

  /** Something is put right, or wrong: whoever it concerns says so. */
  protected override async takeStep(id: number): Promise<void> {
    if (id === this.table.last) return this.#end(id);
    await super.takeStep(id);
  }

  #forgotten(): StepRow | undefined {
    if (this.table.last === undefined) return undefined;
    return this.rows.find(row => this.isOpen(row) && Number(row.id) !== this.table.last);
  }

  async #end(id: number): Promise<void> {
    this.state = 'over';
    this.completed.add(id);
    await this.sayStep(id);
    this.finish();
  }
  protected override get isLostInTheEnd(): boolean {
    return super.isLostInTheEnd || this.#forgotten() !== undefined;
  }
  protected override async lose(mistake?: number, told?: Telling): Promise<void> {
    const { tips } = this.#forgotten() ?? {};
    if (tips) this.tellMistake(missed(tips));
    await super.lose(mistake, told);
  }

  get curScore(): number {
    return POINTS * this.stepsDone;
  }
  /** The points for all fixes. */
  get totalScore(): number {
    return POINTS * this.stepCount;
  }
  protected override showProgress(): void {
    const score = this.curScore - POINTS * this.wrongSteps;
    this.fillBar(score / this.totalScore, `${score}/${this.totalScore}`);
  }

  // ---- chapters ----------------------------------------------------------------------------------

  protected chapterOf(id: TipId): number {
    return (this.row(id) as ChapterRow | undefined)?.chapter ?? 1;
  }
  get #hasNext(): boolean {
    return this.rows.some(({ id }) => this.chapterOf(id) > this.chapter);
  }
  protected isOpen(row: StepRow): boolean {
    return isStep(row) && !this.completed.has(Number(row.id)) && this.chapterOf(row.id) === this.chapter;
  }

  protected async turnPage(): Promise<void> {
    this.state = 'checkWin';
    const before = `scene${this.chapter}`;
    const next = `scene${++this.chapter}`;
    const caption = this.captions[this.chapter] ?? '';
    const change = () => {
      this.setShown(before, false);
      this.setShown(next, true);
    };
    if (this.dict.has(next)) await this.changeScene(change, caption ? CAPTION_SECONDS : 0, caption);
    await this.tell(next, `${next}_2`, `${next}_3`);
    this.checkWin();
  }

  // ---- what comes first --------------------------------------------------------------------------

  protected override allows(use: Use<NodeName<S>>): boolean {
    if (!super.allows(use) || use.id === undefined) return super.allows(use);
    return this.chapterOf(use.id) <= this.chapter && this.isDone(...cuesOf(this.row(use.id) ?? {}));
  }

  protected override missingFor(use: Use<NodeName<S>>): readonly TipId[] {
    const rest =
      use.id !== undefined && use.id === this.table.last
        ? this.rows.filter(row => this.isOpen(row) && Number(row.id) !== use.id)
        : [];
    return [...super.missingFor(use), ...rest.map(({ id }) => id)];
  }
  protected override comesFirst(step: TipId): readonly TipId[] {
    const isEarly = this.chapterOf(step) > this.chapter;
    return isEarly ? this.rows.filter(row => this.isOpen(row)).map(({ id }) => id) : super.comesFirst(step);
  }

  /** A preparation has no tip of its own, and is told all the same when it comes too early. */
  protected override isToDo(id: number): boolean {
    const isPreparation = this.row(id)?.extra === true && !this.completed.has(id);
    return super.isToDo(id) || (isPreparation && this.comesFirst(id).length > 0);
  }

  // ---- things ------------------------------------------------------------------------------------

  /** A thing that is good for several steps, each of them in another place. */
  protected spots(places: { readonly [step: number]: NodeName<S> }): Handling<NodeName<S>> {
    return { uses: Object.entries(places).map(([id, onto]) => ({ id: Number(id), onto })) };
  }

  /** One thing that is wanted in many places, and flies home from each. What else comes of a step, `does` says. */
  protected tool(
    name: NodeName<S>,
    places: { readonly [step: number]: NodeName<S> },
    does: { readonly [step: number]: () => void } = {},
  ): Handling<NodeName<S>> {
    const use = (id: number) => () => {
      does[id]?.();
      this.putBack(name);
    };
    return {
      uses: Object.entries(places).map(([id, onto]) => ({ id: Number(id), onto, stays: true, does: use(Number(id)) })),
    };
  }

  /** A part of a group is used as the group is. */
  protected override boxOf(thing: Node): Handling<NodeName<S>> {
    const own = super.boxOf(thing);
    return usesOf(own).length > 0 || !thing.parent ? own : super.boxOf(thing.parent);
  }

  // ---- questions ---------------------------------------------------------------------------------

  /** The line that waits for an answer. Whatever else is said meanwhile, it comes back. */
  protected get question(): string | undefined {
    return undefined;
  }
  override isQuestion(line: string): boolean {
    return line === this.question;
  }

  override update(seconds: number): void {
    super.update(seconds);
    if (this.state !== 'waitTouch' || !this.question || this.isSpeaking) return;
    const isSeen = (bubble: Node) => bubble.active && bubble.opacity > 0;
    if (![this.named('msg'), ...this.named('talk').children].some(isSeen)) this.tell(this.question);
  }

  /** A wrong answer is a mistake, and somebody says why. */
  protected async missed(line: string, step: TipId): Promise<void> {
    await this.mistake(corrected(this.row(step)!.tips), [line]);
  }

  // ---- endings -----------------------------------------------------------------------------------

  protected override async winAnim(): Promise<void> {
    if (this.dict.has('shoot')) await this.takePhoto();
    await super.winAnim();
  }

  /** Everybody keeps still, and the shutter clicks. */
  protected async takePhoto(): Promise<void> {
    for (const name of ['progress', 'lblTime']) this.setShown(name, false);
    this.named('shoot').active = true;
    await this.wait(VIEWFINDER_SECONDS);
    this.named('shoot').active = false;
    await this.flash();
  }

  protected override resume(): void {
    this.showProgress();
    super.resume();
  }
}
