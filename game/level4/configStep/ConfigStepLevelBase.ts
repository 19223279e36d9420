import { tween } from '../../../engine/tween.ts';
import type { LineName, NodeName, Scene, SlotsOf } from '../../common/scene.ts';
import type { TipId, TipRow } from '../../level3/ZcTipHelper.ts';
import { BoxLevel } from '../../stagecraft/BoxLevel.ts';

/** A level told by its own record: the steps with their tips, and the lines that are spoken at them. */
export abstract class ConfigStepLevelBase<S extends Scene = Scene> extends BoxLevel<S> {
  /** What is said before the play, line by line. */
  protected readonly opening: readonly LineName<S>[] = [];
  /** The player may begin while the opening is told. Whoever does is spared its last line. */
  protected readonly beginsAtOnce: boolean = false;
  /** In the order in which they were done. */
  readonly _finishSteps: number[] = [];
  override doubleTapSeconds = 0.5;
  override swipeReach = 10;

  /** Binds the things of the scene. */
  protected initNode(): void {
    this.setTips(this.rows);
  }

  override onLevelReady(): void {
    this.state = 'init';
    this.initNode();
    this.#open();
  }

  async #open(): Promise<void> {
    if (this.beginsAtOnce) this.state = 'waitTouch';
    await this.showStartAndTalk();
    if (this.state === 'init') this.state = 'waitTouch';
  }

  protected async showStartAndTalk(): Promise<void> {
    for (const [index, line] of this.opening.entries()) {
      const isLast = index > 0 && index === this.opening.length - 1;
      if (!isLast || this._finishSteps.length === 0) await this.speak(line);
    }
  }

  // ---- steps -------------------------------------------------------------------------------------

  protected get rows(): readonly TipRow[] {
    return (this.table.TipsCfg ?? []) as TipRow[];
  }

  protected finishStep(step: number): void {
    this._finishSteps.push(step);
    this.tipsDelete(step);
  }

  protected tipsDelete(step: TipId): void {
    this.tipHelper?.delete(step);
  }

  /** What was wrong with a step. */
  protected tipFor(step: number): string {
    return this.rows.find(({ id }) => Number(id) === step)?.errorTips ?? '';
  }

  // ---- the scene ---------------------------------------------------------------------------------

  /** A short blink of the eye, under which the scene changes. */
  protected showCutScene(change: () => void, fade = 0.3): Promise<void> {
    return this.showTransition(change, 0, fade);
  }

  /** Comes and goes until it is hidden. */
  protected blinkNode(name: NodeName<S>): void {
    const node = this.at(name);
    node.stopTweens();
    Object.assign(node, { active: true, opacity: 0 });
    tween(node).to(1, { opacity: 255 }).to(1, { opacity: 0 }).forever().start();
  }

  protected updateAttachments<N extends NodeName<S>>(figure: N, slots: readonly SlotsOf<S, N>[], shown: boolean): void {
    for (const slot of slots) this.updataSlot(figure, slot, shown ? 1 : 0);
  }
}
