import type { Node } from '../../../engine/node.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { StepLevel, type StepTable } from '../../stagecraft/StepLevel.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type { TipId, TipRow } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';

interface DialRow extends TipRow {
  readonly notes: readonly string[];
  readonly answer: string;
  readonly errorTips?: string;
}
export interface DialTable extends StepTable {
  readonly rows: readonly DialRow[];
  /** How many parts each dial chooses from. */
  readonly choices: readonly number[];
}

/** Of a button that goes no further. */
const SPENT = 90;

/**
 * Visitors come one by one, and each describes a figure that is put together with dials. A wrong one doesn't stop the play,
 * but the end will be the bad one.
 */
export abstract class PartDialLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  declare protected readonly table: DialTable;
  protected override readonly loses: Losing = { at: 'end' };
  /** The person who is put together. */
  protected abstract readonly model: NodeName<S>;
  /** The next one is served with the figure as the last one has left it. */
  protected readonly keepsChoices: boolean = false;
  /** From 1 on. */
  protected visitor = 0;
  /** The choice of each dial, 0 for nothing. */
  protected readonly chosen: number[] = [];

  /** No bubble covers what is put together either. */
  override get dropPlaces(): readonly Node[] {
    return [...super.dropPlaces, this.named('body')];
  }

  protected override get rows(): readonly DialRow[] {
    return this.table.rows;
  }
  protected get choices(): readonly number[] {
    return this.table.choices;
  }
  protected get isRight(): boolean {
    return this.chosen.join('') === this.rows[this.visitor - 1]!.answer;
  }

  override onLevelReady(): void {
    this.setTips(this.rows);
    for (const things of ['dials', 'above']) this.initNodeEvent(this.named(things));
    this.#begin();
  }

  async #begin(): Promise<void> {
    await this.tell('start', 'start2', 'start3');
    this.setShown('page_start', false);
    this.nextVisitor();
  }

  protected nextVisitor(): void {
    this.setShown(`visitor${this.visitor}`, false);
    this.visitor++;
    this.setShown(`visitor${this.visitor}`, true);
    this.setShown('slip', true);
    if (this.visitor === 1 || !this.keepsChoices) for (const dial of this.choices.keys()) this.#choose(dial, 0);
    this.state = 'waitTouch';
    this.#describe(this.visitor);
  }

  /** Line by line, and each is noted on the slip. The dials turn meanwhile, but nobody is done before the end of it. */
  async #describe(visitor: number): Promise<void> {
    const { notes } = this.rows[visitor - 1]!;
    for (const i of notes.keys()) this.setText(`note${i + 1}`, '');
    this.setShown('okBtn', false);
    await this.tell(`${visitor}`);
    for (const [i, note] of notes.entries()) {
      this.note(i, note);
      await this.tell(`${visitor}_note${i + 1}`);
    }
    this.described();
  }
  protected note(line: number, text: string): void {
    this.setText(`note${line + 1}`, text);
  }
  protected described(): void {
    this.setShown('okBtn', true);
  }

  // ---- the dials ---------------------------------------------------------------------------------

  protected override boxOf(box: Node): Handling<NodeName<S>> {
    const [, way, dial] = /^(less|more)(\d)$/.exec(box.name) ?? [];
    if (way) return { tap: 30, stays: true, does: () => this.#turn(Number(dial) - 1, way === 'less' ? -1 : 1) };
    if (box.name === 'okBtn') return { tap: 30, stays: true, does: () => this.confirm() };
    return super.boxOf(box);
  }

  #turn(dial: number, by: -1 | 1): void {
    const choice = this.chosen[dial]! + by;
    if (choice >= 0 && choice <= this.choices[dial]!) this.#choose(dial, choice);
  }

  #choose(dial: number, choice: number): void {
    this.chosen[dial] = choice;
    this.setText(`number${dial + 1}`, choice === 0 ? '' : `${choice}`);
    this.named(`less${dial + 1}`).opacity = choice > 0 ? 255 : SPENT;
    this.named(`more${dial + 1}`).opacity = choice < this.choices[dial]! ? 255 : SPENT;
    const figure = this.figure(this.model);
    for (const slot of figure.slots) {
      const [, part, which] = /^p(\d)_(\d)/.exec(slot) ?? [];
      if (Number(part) === dial + 1) figure.setSlot(slot, Number(which) === choice ? 1 : 0);
    }
  }

  // ---- the verdict -------------------------------------------------------------------------------

  /** The last visitor who has been answered. */
  judged = 0;
  protected override get isComplete(): boolean {
    return this.judged === this.rows.length;
  }
  /** The one who described it sees it now, and says what he thinks of it. */
  protected async confirm(isRight = this.isRight, says = isRight ? 'right' : 'wrong'): Promise<void> {
    this.saveDeed();
    this.state = 'checkWin';
    this.setShown('okBtn', false);
    const { visitor } = this;
    this.judged = visitor;
    this.verdict(isRight, this.at(this.model));
    if (!isRight) this.tipHelper!.spoil(); // it is no progress
    this.tipHelper!.delete(visitor);
    const { tips = '', errorTips = tips } = this.rows[visitor - 1]!;
    const answer = async () => {
      await this.look();
      await this.tell(`${visitor}_${says}`, isRight ? `${visitor}_later` : '');
    };
    await this.tellDeed(isRight, errorTips, answer);
    if (!this.isComplete) {
      if (!isRight) await this.tellSpoilt();
      return this.nextVisitor();
    }
    await this.finish();
  }

  /** Whoever described it looks at it. */
  protected look(): Promise<void> {
    return this.tell('shown');
  }

  protected override used(): void {
    if (this.state === 'checkWin') this.state = 'waitTouch';
  }

  /** The first dial that is not right yet. */
  protected override wayTo(step: TipId): WayTo | undefined {
    if (Number(step) !== this.visitor) return undefined;
    const wanted = [...this.rows[this.visitor - 1]!.answer].map(Number);
    const dial = wanted.findIndex((choice, i) => choice !== this.chosen[i]);
    if (dial < 0) return { thing: this.named('okBtn'), gesture: 'tap' };
    const way = wanted[dial]! > this.chosen[dial]! ? 'more' : 'less';
    return { thing: this.named(`${way}${dial + 1}`), gesture: 'tap' };
  }

  protected override async winAnim(): Promise<void> {
    await this.tell('done');
    this.setShown('page_done', false);
    this.setShown('winNode', true);
    await this.tell('win', 'win2', 'win3');
    await this.suc();
  }
}
