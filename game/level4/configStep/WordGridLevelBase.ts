import type { Point } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { fingers, type Touch } from '../../../engine/touch.ts';
import { touchEvent } from '../../common/LevelUtil.ts';
import type { Scene } from '../../common/scene.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type { TipId, TipRow } from '../../stagecraft/ZcTipHelper.ts';
import { type LevelTable, type WayTo, ZovivLevelBase } from '../../stagecraft/ZovivLevelBase.ts';

/** The mark is seen before the grid goes. */
const LOOK_SECONDS = 0.8;

export const CLOSED = 80;

/** The words that a step asks for, and the cells that they are written in. */
export interface WordRow {
  readonly id: number;
  readonly cells: readonly string[];
  /** Any word is right here. */
  readonly any?: true;
}
export interface GridTable extends LevelTable {
  readonly rows: readonly TipRow[];
  readonly words: readonly WordRow[];
}

/**
 * Somebody asks for something, and the word for it is somewhere in a grid of characters: a finger goes over it. What somebody
 * else will ask for is a mistake; what is no word at all is free. Unless there is a way back, a wrong word is an answer as well:
 * it gets its own reply, and is missing later.
 *
 * The line "3" is the third question and stays until it is answered, "3_2" and "3_3" are what is said then, and after that one of
 * the lines "right", "right_2" … "only_3" is there as long as the third question, and with every line whoever has an animation
 * "at_3" does that. "last" is said after the last question, whatever comes of it. A large grid covers the scene while it is wanted.
 */
export class WordGridLevelBase<S extends Scene = Scene> extends ZovivLevelBase<S> {
  declare protected readonly table: GridTable;
  protected override readonly loses: Losing = { at: 'end' };
  /** How many questions are answered. */
  solved = 0;
  #touch: Fleeting<number | undefined>;
  /** In the order in which they were picked. */
  protected picked: readonly Node[] = [];
  #under: Fleeting<Node | undefined>;

  protected get words(): readonly WordRow[] {
    return this.table.words;
  }
  protected get current(): WordRow | undefined {
    return this.words[this.solved];
  }

  protected get rows(): readonly TipRow[] {
    return this.table.rows;
  }

  override async onLevelReady(): Promise<void> {
    this.state = 'init';
    this.setTips(this.rows);
    this.#watchFingers();
    await this.opening();
    this.ask();
  }
  protected opening(): Promise<void> {
    return this.tell('start', 'start2', 'start3');
  }

  #watchFingers(): void {
    const isHeld = (touch: Touch) => this.#touch === touch.id;
    touchEvent(this.named('grid'), {
      sFunc: touch => {
        if (fingers.isDown(this.#touch) || !this.takesTouches) return;
        this.#touch = touch.id;
        this.answered();
        this.#enter(touch.at);
      },
      mFunc: touch => isHeld(touch) && this.#enter(touch.at),
      eFunc: touch => {
        if (!isHeld(touch)) return;
        this.#touch = undefined;
        this.#under = undefined;
        if (touch.lifted) this.#judge();
        else this.#pick([]);
      },
    });
  }

  // ---- questions ---------------------------------------------------------------------------------

  protected async ask(): Promise<void> {
    const { id } = this.current!;
    for (const row of this.words) this.setShown(`only_${row.id}`, row.id === id);
    for (const node of this.dict.values()) {
      const figure = node.live ? node.get(Skeleton) : undefined;
      if (figure && figure.current?.name !== 'animation') figure.play('animation');
    }
    const asked = this.actOut(`${id}`);
    if (this.#isCovered) {
      this.state = 'checkWin';
      await asked;
      this.setText('asked', this.table.lines![id]!.text);
      this.setShown('cover', true);
    }
    this.#fade(255);
    this.state = 'waitTouch';
  }
  /** A small grid stays, and pales while no word is wanted. */
  #fade(opacity: number): void {
    const popup = this.dict.get('popup');
    if (popup) popup.opacity = opacity;
  }
  get #isCovered(): boolean {
    return this.dict.has('cover');
  }

  override isQuestion(line: string): boolean {
    return !this.#isCovered && line === `${this.current?.id}`;
  }

  // ---- the finger --------------------------------------------------------------------------------

  /** It was on the grid, and leaves bubbles their places. */
  override get touchedAt(): undefined {
    return undefined;
  }

  /**
   * Every cell that the finger comes to. Whoever goes back by one gives
   * the last one back; any other that was picked is given back alone.
   */
  #enter(at: Point): void {
    const cell = this.named('grid').children.find(one => !one.child('done')!.active && isAt(at, one));
    if (cell === this.#under) return;
    this.#under = cell;
    if (!cell) return;
    if (cell === this.picked.at(-2)) this.#pick(this.picked.slice(0, -1));
    else if (this.picked.includes(cell)) this.#pick(this.picked.filter(one => one !== cell));
    else this.#pick([...this.picked, cell]);
  }

  #pick(cells: readonly Node[]): void {
    if (cells.length > this.picked.length) this.playClickSound();
    for (const cell of this.picked) cell.child('on')!.active = false;
    for (const cell of cells) cell.child('on')!.active = true;
    this.picked = cells;
    this.setText('spelled', this.#spelled);
  }

  get #spelled(): string {
    return this.picked.map(cell => cell.child('letter')!.get(Label)!.text).join('');
  }

  #judge(): void {
    const cells = this.picked;
    const names = new Set(cells.map(({ name }) => name));
    const meant = this.words.find(row => row.cells.length === names.size && row.cells.every(cell => names.has(cell)));
    this.#pick([]);
    if (meant) this.saveDeed();
    if (meant) this.#answer(meant, cells);
    else if (cells.length === 1) this.#showWay(cells[0]!);
  }

  /** A single character was tapped: a hand goes from it to the next one. */
  #showWay(cell: Node): void {
    const cells = this.named('grid').children;
    const onto = cells[cells.indexOf(cell) + 1] ?? cells.at(-2)!;
    this.guide({ thing: cell, gesture: 'any', onto });
  }

  async #answer(meant: WordRow, cells: readonly Node[]): Promise<void> {
    const { id, any = false } = this.current!;
    const isRight = any || meant.id === id;
    const isTaken = isRight || !this.mistakes.rule.back;
    this.state = 'checkWin';
    if (isTaken) this.solved++;
    this.verdict(isRight, cells.at(-1));
    const show = async () => {
      await this.wait(LOOK_SECONDS);
      this.setShown('cover', false);
      this.#fade(CLOSED);
      if (isTaken) {
        for (const cell of cells) this.strike(cell);
        await this.actOut(`${meant.id}_2`, `${meant.id}_3`);
      }
      if (isRight) this.tipHelper!.delete(id);
      await this.tell(this.nextOf(isRight ? 'right' : 'wrong'));
    };
    if (!(await this.tellDeed(isRight, this.#tipFor(id), show))) return;
    if (isRight) await this.answeredWell();
    if (this.current) return void this.ask();
    await this.actOut('last');
    this.finish();
  }
  protected override get isComplete(): boolean {
    return this.solved > 0 && !this.current;
  }
  /** A word that was found can't be used again. */
  protected strike(cell: Node): void {
    cell.child('done')!.active = true;
  }
  #tipFor(step: number): string {
    return this.rows.find(({ id }) => Number(id) === step)?.errorTips ?? '';
  }
  /** Plays the rest of a right answer. */
  protected answeredWell(): Promise<void> | void {}

  protected override resume(): void {
    this.ask();
  }

  /** While somebody asks, the tip names his word, and not one that was missed before. */
  override func_getTips(): string {
    const text = super.func_getTips();
    const { current } = this;
    const isAsked = current && !this.isDecided && this.wayTo(current.id);
    return (isAsked && this.rows.find(({ id }) => Number(id) === current.id)?.tips) || text;
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const row = this.current;
    if (!row || row.id !== Number(step)) return undefined;
    const cells = row.cells.map(cell => this.named(cell));
    if (cells.some(cell => cell.child('done')!.active)) return undefined; // it was taken for something else
    return { thing: cells[0]!, gesture: 'carry', onto: cells.at(-1) };
  }
}
