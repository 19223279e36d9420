import type { ActsOf, NodeName, Scene } from '../../common/scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** A thing gives air for a moment longer than its line takes. */
const RESERVE_SECONDS = 1;

/**
 * Somebody hides where there is no air. What is brought helps for a while and runs out; several things may help at once.
 * The hunter loses his patience with each of them: the bar shows what is left of it.
 */
export abstract class AirSupplyLevelBase<S extends Scene = Scene> extends RegisterEventLevelBase<S> {
  protected override readonly talkLocks = false;
  /** The one who needs air: thing 3 is used in the animation "air3", and "out3" says how it ran out. */
  protected abstract readonly hidden: NodeName<S>;

  /** How often something was brought. */
  protected brought = 0;

  /** Nothing helps any more when all is over. */
  protected get isOver(): boolean {
    return this.state === 'over';
  }

  protected override async takeStep(id: number): Promise<void> {
    if (this.row(id)?.trap) return super.takeStep(id);
    this.complete(id);
    const isOut = await this.help(id);
    if (this.isOver) return;
    this.showProgress();
    if (this.isComplete && this.canEnd) this.finish();
    else if (isOut) await this.tell(...this.wishNow());
  }
  protected get canEnd(): boolean {
    return true;
  }

  /** True when it has run out, and nothing else helps by then. */
  protected async help(id: number): Promise<boolean> {
    const now = ++this.brought;
    this.#act(`air${id}`);
    await this.tellFor(`${id}`, RESERVE_SECONDS);
    if (this.isOver || now !== this.brought) return false; // she breathes something else by now
    await this.tellFor(`out${id}`);
    if (this.isOver || now !== this.brought) return false;
    this.#act('animation');
    return true;
  }

  #act(animation: string): void {
    this.playAnimation(this.hidden, animation as ActsOf<S, NodeName<S>>);
  }

  protected override showProgress(): void {
    const left = this.stepCount - this.completed.size;
    this.fillBar(left / this.stepCount, `${left}/${this.stepCount}`);
  }
}
