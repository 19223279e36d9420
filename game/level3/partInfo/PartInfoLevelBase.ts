import { Label } from '../../../engine/label.ts';
import { BoxLevel, type Use } from '../../common/BoxLevel.ts';
import { Countdown } from '../../common/Countdown.ts';
import type { LineName, NodeName, Scene } from '../../common/scene.ts';
import type { TipRow } from '../ZcTipHelper.ts';

/** A part of the puzzle. The others that must come before it, and those that must not. */
export interface Part {
  readonly precondition?: readonly number[];
  readonly obstacle?: readonly number[];
}

/** A row of the level's table: the tip for a part, and what was wrong with a trap. */
export interface PartRow extends TipRow {
  readonly errorTips?: string;
}

/** One scene whose boxes each do a part of the puzzle. All parts win; a trap loses, and can be taken back. */
export abstract class PartInfoLevelBase<S extends Scene = Scene> extends BoxLevel<S> {
  /** How many parts there are, or each with its conditions. */
  protected abstract readonly partInfo: number | Readonly<Record<number, Part>>;
  /** Seconds of the level's own countdown. */
  resultTime = 180;
  step = 0;
  protected readonly completed = new Set<number>();

  /** The opening. It ends with `state = 'waitTouch'`. */
  protected abstract initSk(): void | Promise<void>;
  /** What happens when a part is done, a trap sprung, a step taken. */
  protected abstract partAnim(id: number): void | Promise<void>;
  protected abstract winAnim(): void | Promise<void>;
  /** What a trap leads to: the lose scene, and soon the offer to take it back. */
  protected async loseAnim(trap: number): Promise<void> {
    this.state = 'over';
    const scene = this.dict.get('loseNode');
    if (scene) scene.active = true;
    await this.wait(1);
    await this.loseWithRevive(trap);
  }
  /** Everybody is as before the last step: after a revive, and whenever the level says so. */
  protected calmDown(): void {}

  // ---- start -------------------------------------------------------------------------------------

  override onLoad(): void {
    super.onLoad();
    this.named('blackMask').active = true;
    this.initTimer();
  }

  override onAssetLoadedAllFinishHandle(): void {
    this.setTips(this.config);
    this.initSk();
    this.init();
  }

  protected init(): void {
    this.initNodeEvent(this.named('imgNode'));
    this.initHolds();
    if (this.useCountDown) this.named('lblTime').get(Countdown)!.begin();
  }

  protected get config(): readonly PartRow[] {
    return (this.table.rows ?? []) as PartRow[];
  }

  protected row(id: number): PartRow | undefined {
    return this.config.findLast(row => Number(row.id) === id);
  }

  protected initTimer(): void {
    const label = this.dict.get('lblTime');
    if (!label) return;
    label.active = this.useCountDown;
    const waits = () => this.state === 'over' || label.opacity === 0;
    label.put(new Countdown(), { seconds: this.resultTime, waits, onEnd: () => this.fail(2) });
  }

  // ---- parts -------------------------------------------------------------------------------------

  protected get partIds(): readonly number[] {
    if (typeof this.partInfo === 'number') return Array.from({ length: this.partInfo }, (_, i) => i + 1);
    return Object.keys(this.partInfo).map(Number);
  }

  /** Whether a part can be done now. */
  protected check(id: number): boolean {
    const { precondition = [], obstacle = [] } =
      (typeof this.partInfo === 'number' ? undefined : this.partInfo[id]) ?? {};
    const done = (one: number) => this.completed.has(one);
    return precondition.every(done) && !obstacle.some(done) && !done(id);
  }

  protected override allows({ id }: Use<NodeName<S>>): boolean {
    return id === undefined || this.check(id);
  }

  protected override used({ id }: Use<NodeName<S>>): void {
    if (id === undefined) this.state = 'waitTouch';
    else this.do(id);
  }

  /** The part, trap or step of that number happens. */
  protected do(id: number): void {
    if (this.partIds.includes(id)) this.completed.add(id);
    this.tipHelper?.delete(id);
    this.state = 'checkWin';
    this.partAnim(id);
  }

  /** After each part: wins when all are done. */
  protected checkWin(): void {
    if (this.partIds.every(id => this.completed.has(id))) {
      this.state = 'over';
      this.winAnim();
    } else this.state = 'waitTouch';
  }

  /** Speaks a part's line, or its second one. */
  protected itemSound(id: number, line: 1 | 2 = 1): Promise<void> {
    return this.speak((line === 1 ? `${id}` : `${id}_2`) as LineName<S>);
  }

  protected updateProgress(): void {
    const [done, all] = [this.completed.size, this.partIds.length];
    const words = this.dict.get('progressLbl')?.get(Label);
    if (words) words.text = `（${done}/${all}）`;
    const bar = this.dict.get('progressMask');
    if (bar) bar.width = (400 * done) / all;
    const count = this.dict.get('labProgress')?.get(Label);
    if (count) count.text = `${10 * done} / ${10 * all}`;
  }

  protected nextStep(): void {
    this.step++;
  }

  /** The trap's fail tip and the offer to go on. Then it lies in its place again; `restore` undoes what else it did. */
  protected loseWithRevive(trap: number, restore = () => {}): Promise<void> {
    return this.offerRevive(this.row(trap)?.errorTips ?? '', () => {
      this.setTips(this.config);
      for (const id of this.completed) this.tipHelper!.delete(id);
      const scene = this.dict.get('loseNode');
      if (scene) scene.active = false;
      this.putBack(...this.boxesFor(trap));
      this.calmDown();
      restore();
      this.state = 'waitTouch';
    });
  }
}
