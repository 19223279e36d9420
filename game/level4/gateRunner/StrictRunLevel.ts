import type { Node } from '../../../engine/node.ts';
import type { Scene } from '../../common/scene.ts';
import { optionValue } from './formula.ts';
import type { Taken } from './GateRunnerLevelBase.ts';
import { ToldRunLevel } from './ToldRunLevel.ts';

/**
 * A run that forgives nothing and still goes on to its end. Whatever is missed, caught by mistake or taken wrongly gets its mark
 * at once, with one of the lines "missed", "caught" and "nothing", and keeps the value that far from its goal. Both things that
 * the last wall can give are right, the first one and what the two make together.
 */
export abstract class StrictRunLevel<S extends Scene = Scene> extends ToldRunLevel<S> {
  /** Nothing falls before the player has the runner in hand. */
  protected override async begin(): Promise<void> {
    this.state = 'waitTouch';
    await this.firstTouch;
    this.next();
  }

  protected override touchItem(item: Node, isGood: boolean): void {
    if (!isGood) this.#mistake('caught', item);
    super.touchItem(item, isGood);
  }
  protected override missItem(item: Node): void {
    this.#mistake('missed', item);
  }
  #mistake(line: string, at: Node): void {
    this.saveDeed();
    this.wrong(this._curStep);
    this.playErrorOnce(at);
    this.tell(this.nextOf(line));
  }

  protected override async updateWall(): Promise<void> {
    this.dropThings();
    await super.updateWall();
  }

  protected override isRight(taken: Taken): boolean {
    return taken < 2 || (taken === 3 && this.story.neither.includes(this._curStep));
  }

  protected override async touchWall(taken: Taken): Promise<void> {
    this.state = 'checkWin';
    const isRight = this.isRight(taken);
    this.verdict(isRight, this.named('sky'));
    const { left, right, middle } = this.band;
    const { goal, flawless } = this.story;
    const gives = [middle, left, right][taken]?.gives ?? '';
    this.updateValue(this.isLast && isRight ? goal - flawless : optionValue(gives, this._curValue, 'value'));
    this.wear(taken);
    const line = isRight || taken !== 3 ? `${this._curStep}_${taken}` : 'nothing';
    if (await this.judge(taken, line)) this.finishCurStep();
  }
}
