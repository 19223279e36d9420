import type { Point } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import type { Touch } from '../../../engine/touch.ts';
import { touchEvent } from '../../common/LevelUtil.ts';
import type { Scene } from '../../common/scene.ts';
import type { TipId } from '../../level3/ZcTipHelper.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import type { WayTo } from '../../stagecraft/StoryLevel.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { ConfigStepLevelBase } from './ConfigStepLevelBase.ts';

/** What a step asks for, and the cells at both ends of it. */
export interface WordRow {
  readonly id: number;
  readonly word: string;
  readonly ends: readonly [first: string, last: string];
}

const sorted = (word: string) => [...word].sort().join('');

/**
 * Somebody asks for something, and the word for it is somewhere in a grid of characters: a finger goes over it. What somebody
 * else will ask for is a mistake; what is no word at all is free. Where only the end judges, a wrong word is taken as well, and
 * is missing later.
 *
 * The line "3" is the third question and stays until it is answered, "3_2" and "3_3" are what is said then. "only_3" is there as
 * long as the third question, and with every line whoever has an animation "at_3" does that.
 */
export abstract class WordGridLevelBase<S extends Scene = Scene> extends ConfigStepLevelBase<S> {
  protected override readonly loses: Losing = { at: 'end' };
  /** How many questions are answered. */
  answered = 0;
  #touch: Fleeting<number | undefined>;
  protected picked: readonly Node[] = [];

  protected get words(): readonly WordRow[] {
    return this.table.words as readonly WordRow[];
  }
  protected get current(): WordRow | undefined {
    return this.words[this.answered];
  }

  protected override initNode(): void {
    super.initNode();
    const isHeld = (touch: Touch) => this.#touch === touch.id;
    touchEvent(this.named('grid'), {
      sFunc: touch => {
        if (this.#touch !== undefined || !this.takesTouches) return;
        this.#touch = touch.id;
        this.heed();
        this.#enter(touch.at);
      },
      mFunc: touch => isHeld(touch) && this.#enter(touch.at),
      eFunc: touch => {
        if (!isHeld(touch)) return;
        this.#touch = undefined;
        this.#judge();
      },
    });
  }

  protected override async showStartAndTalk(): Promise<void> {
    await this.tell('start', 'start2', 'start3');
    this.ask();
  }

  // ---- questions ---------------------------------------------------------------------------------

  protected ask(): void {
    const { id } = this.current!;
    for (const row of this.words) this.setShown(`only_${row.id}`, row.id === id);
    this.actOut(`${id}`);
    this.state = 'waitTouch';
  }

  override isQuestion(line: string): boolean {
    return line === `${this.current?.id}`;
  }

  // ---- the finger --------------------------------------------------------------------------------

  /** The next cell under the finger. Whoever goes back by one gives the last one back. */
  #enter(at: Point): void {
    const cell = this.named('grid').children.find(one => !one.child('done')?.active && isAt(at, one));
    if (!cell || cell === this.picked.at(-1)) return;
    if (cell === this.picked.at(-2)) this.#pick(this.picked.slice(0, -1));
    else if (!this.picked.includes(cell)) this.#pick([...this.picked, cell]);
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
    const word = sorted(this.#spelled);
    const meant = this.words.find(row => sorted(row.word) === word);
    const cells = this.picked;
    this.#pick([]);
    if (meant) this.saveDeed();
    if (meant) this.#answer(meant === this.current, cells);
  }

  async #answer(isRight: boolean, cells: readonly Node[]): Promise<void> {
    const { id } = this.current!;
    this.state = 'checkWin';
    this.verdict(isRight, cells.at(-1));
    if (isRight || this.mistakes.rule.at === 'end') {
      for (const cell of cells) cell.child('done')!.active = true;
      this.answered++;
    }
    if (isRight) {
      this.finishStep(id);
      await this.actOut(`${id}_2`, `${id}_3`);
    } else if (!(await this.mistake(this.tipFor(id), [this.nextOf('wrong')]))) return;
    if (this.current) this.ask();
    else this.finish();
  }

  protected override resume(): void {
    this.ask();
  }

  protected override async winAnim(): Promise<void> {
    for (const { id } of this.words) this.setShown(`only_${id}`, false);
    await this.actOut('win', 'win2', 'win3', 'win4');
    this.suc();
  }
  protected override loseAnim(): Promise<void> {
    return this.actOut('lose', 'lose2');
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const row = this.current;
    if (!row || row.id !== Number(step)) return undefined;
    const [first, last] = row.ends.map(cell => this.named(cell));
    if (first!.child('done')!.active) return undefined; // it was taken for something else
    return { thing: first!, gesture: 'carry', onto: last, isInSight: true };
  }
}
