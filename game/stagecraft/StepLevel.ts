import type { NodeName, Scene } from '../common/scene.ts';
import type { TipId, TipRow } from '../level3/ZcTipHelper.ts';
import { BoxLevel, type Use } from './BoxLevel.ts';

/** A row of the level's table: a step with its tip, or what can go wrong. */
export interface StepRow extends TipRow {
  /** Loses at once. */
  readonly trap?: true;
  /** Possible, but not one of the steps that finish the level. */
  readonly extra?: true;
}

const BAR_WIDTH = 400;

/** A level of numbered steps: what is done, what went wrong, and the way back after a loss. */
export abstract class StepLevel<S extends Scene = Scene> extends BoxLevel<S> {
  protected readonly completed = new Set<number>();

  protected get rows(): readonly StepRow[] {
    return (this.table.rows ?? []) as StepRow[];
  }

  /** Ids may be written as numbers or as their digits; of several rows the last one counts. */
  protected row(id: TipId): StepRow | undefined {
    return this.rows.findLast(row => Number(row.id) === Number(id));
  }

  /** How many steps finish the level. */
  protected get stepCount(): number {
    return this.rows.filter(row => !row.trap && !row.extra).length;
  }

  /** No step is done twice. */
  protected override allows({ id }: Use<NodeName<S>>): boolean {
    return id === undefined || !this.completed.has(id);
  }

  /** The tip that is wanted next, or only after all others again. */
  protected tipFirst(id: number, first = true): void {
    const ids = this.tipHelper!.idList;
    const at = ids.findIndex(one => Number(one) === id);
    if (at < 0) return;
    const [tip] = ids.splice(at, 1);
    ids.splice(first ? 0 : ids.length, 0, tip!);
  }

  // ---- mistakes ----------------------------------------------------------------------------------

  /** A mistake that loses the level in the end. The first one counts. */
  protected dealErrorTips(id: number): void {
    this.tellMistake(this.row(id)?.errorTips ?? '');
  }

  /** The tips of what is still to do. */
  protected initTips(): void {
    this.setTips(this.rows);
    for (const id of this.completed) this.tipHelper!.delete(id);
  }

  /** Everybody is as before the last step: after a revive, and whenever the level says so. */
  protected calmDown(): void {}

  /** The trap's fail tip and the offer to go on from the moment before it; `restore` undoes what that doesn't. */
  protected loseWithRevive(trap: number, restore = () => {}): Promise<void> {
    return this.offerRevive(this.row(trap)?.errorTips ?? '', () => {
      this.calmDown();
      restore();
      this.state = 'waitTouch';
    });
  }

  /** All that the scene has for a step. */
  protected sayStep(id: number): Promise<void> {
    return this.tell(`${id}`, `${id}_2`, `${id}_3`);
  }

  // ---- progress ----------------------------------------------------------------------------------

  /** Fills the bar above the scene, where there is one, and writes on it. */
  protected fillBar(share: number, words: string): void {
    const bar = this.dict.get('progressMask');
    if (bar) bar.width = BAR_WIDTH * Math.min(1, Math.max(0, share));
    this.setText('labProgress', words);
  }
}
