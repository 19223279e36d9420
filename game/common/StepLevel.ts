import type { TipId, TipRow } from '../level3/ZcTipHelper.ts';
import { BoxLevel } from './BoxLevel.ts';
import { Countdown } from './Countdown.ts';
import type { LineName, Scene } from './scene.ts';

/** A row of the level's table: a step with its tip, or what can go wrong. */
export interface StepRow extends TipRow {
  /** What was wrong: for traps, and for mistakes that lose in the end. */
  readonly errorTips?: string;
  /** Loses at once. */
  readonly trap?: true;
  /** Possible, but not one of the steps that finish the level. */
  readonly extra?: true;
}

/** A level of numbered steps: what is done, what went wrong, and the way back after a loss. */
export abstract class StepLevel<S extends Scene = Scene> extends BoxLevel<S> {
  /** Seconds of the level's own countdown. */
  resultTime = 180;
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
    if (!this.tipHelper!.isFailTips) this.tipHelper!.setFailTips(this.row(id)?.errorTips ?? '');
  }

  /** The tips of what is still to do, and no mistake any more. */
  protected initTips(): void {
    this.setTips(this.rows);
    this.tipHelper!.isFailTips = false;
    for (const id of this.completed) this.tipHelper!.delete(id);
  }

  /** Everybody is as before the last step: after a revive, and whenever the level says so. */
  protected calmDown(): void {}

  /** The trap's fail tip and the offer to go on. Then it lies in its place again; `restore` undoes what else it did. */
  protected loseWithRevive(trap: number, restore = () => {}): Promise<void> {
    return this.offerRevive(this.row(trap)?.errorTips ?? '', () => {
      this.initTips();
      const scene = this.dict.get('loseNode');
      if (scene) scene.active = false;
      this.putBack(...this.boxesFor(trap));
      this.calmDown();
      restore();
      this.state = 'waitTouch';
    });
  }

  // ---- talk --------------------------------------------------------------------------------------

  /** Says those of the lines that the scene has. */
  protected async tell(...names: string[]): Promise<void> {
    for (const name of names) if (this.table.lines?.[name]) await this.speak(name as LineName<S>);
  }

  /** All that the scene has for a step. */
  protected sayStep(id: number): Promise<void> {
    return this.tell(`${id}`, `${id}_2`, `${id}_3`);
  }

  // ---- time --------------------------------------------------------------------------------------

  /** Prepares the time label, where the scene has one. */
  protected initTimer(): void {
    const label = this.dict.get('lblTime');
    if (!label) return;
    label.active = this.useCountDown;
    const waits = () => this.state === 'over' || label.opacity === 0;
    label.put(new Countdown(), { seconds: this.resultTime, waits, onEnd: () => this.fail(2) });
  }

  protected initCountDown(): void {
    if (this.useCountDown) this.dict.get('lblTime')?.get(Countdown)?.begin();
  }
}
