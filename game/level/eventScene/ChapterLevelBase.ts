import type { Node } from '../../../engine/node.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import type { TipId } from '../../level3/ZcTipHelper.ts';
import { type Box, type Use, usesOf } from '../../stagecraft/BoxLevel.ts';
import type { StepRow } from '../../stagecraft/StepLevel.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

interface ChapterRow extends StepRow {
  /** The chapter of the step; without one it belongs to the first. */
  readonly chapter?: number;
  /** Comes after these. A trap catches only who leaves them out. */
  readonly needs?: readonly number[];
}

/** So long a caption on the black cover can be read. */
const CAPTION_SECONDS = 1.3;

/**
 * A story in chapters: once all steps of the first are done, those of the second are possible. It begins with its lines
 * "scene2", "scene2_2" …; where there is a group "scene2", that takes the place of "scene1" before.
 *
 * What the level's table says of a group holds for everything in it that has no entry of its own.
 */
export abstract class ChapterLevelBase<S extends Scene = Scene> extends RegisterEventLevelBase<S> {
  /** The chapter that is told now. */
  curStep = 1;
  /** What the black cover says before a chapter. */
  protected readonly captions: { readonly [chapter: number]: string } = {};

  /** A thing that is good for several steps, each of them in another place. */
  protected spots(places: { readonly [step: number]: NodeName<S> }): Box<NodeName<S>> {
    return { uses: Object.entries(places).map(([id, onto]) => ({ id: Number(id), onto })) };
  }

  protected override boxOf(thing: Node): Box<NodeName<S>> {
    const own = super.boxOf(thing);
    return usesOf(own).length > 0 || !thing.parent ? own : super.boxOf(thing.parent);
  }

  protected chapterOf(id: TipId): number {
    return (this.row(id) as ChapterRow | undefined)?.chapter ?? 1;
  }

  protected override allows(use: Use<NodeName<S>>): boolean {
    const { id } = use;
    if (!super.allows(use) || id === undefined) return super.allows(use);
    return this.chapterOf(id) <= this.curStep && this.#missing(id).length > 0 === this.#isSnare(id);
  }

  protected override comesFirst(step: TipId): readonly TipId[] {
    const isEarly = this.chapterOf(step) > this.curStep;
    if (isEarly) return this.rows.filter(row => this.isOpen(row)).map(({ id }) => id);
    return [...super.comesFirst(step), ...this.#missing(step)];
  }

  protected override missingFor({ id }: Use<NodeName<S>>): readonly TipId[] {
    return id === undefined ? [] : this.#missing(id);
  }

  #missing(step: TipId): readonly number[] {
    return ((this.row(step) as ChapterRow | undefined)?.needs ?? []).filter(id => !this.completed.has(id));
  }
  /** Whether it is a trap for who forgets something. */
  #isSnare(step: TipId): boolean {
    const row = this.row(step) as ChapterRow | undefined;
    return row?.trap === true && row.needs !== undefined;
  }

  protected isOpen({ id, extra, trap, unless }: StepRow): boolean {
    return (
      !extra &&
      (!trap || unless !== undefined) &&
      !this.completed.has(Number(id)) &&
      this.chapterOf(id) === this.curStep
    );
  }

  protected override goOn(): void {
    if (this.curScore >= this.totalScore || this.rows.some(row => this.isOpen(row))) super.goOn();
    else this.turnPage();
  }

  protected async turnPage(): Promise<void> {
    this.state = 'checkWin';
    const before = `scene${this.curStep}`;
    const next = `scene${++this.curStep}`;
    const caption = this.captions[this.curStep] ?? '';
    const change = () => {
      this.setShown(before, false);
      this.setShown(next, true);
    };
    if (this.dict.has(next)) await this.changeScene(change, caption ? CAPTION_SECONDS : 0, caption);
    await this.tell(next, `${next}_2`, `${next}_3`);
    this.goOn();
  }
}
