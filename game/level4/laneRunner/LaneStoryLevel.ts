import type { NodeName, Scene, SlotsOf } from '../../common/scene.ts';
import type { Change } from '../../stagecraft/ZovivLevelBase.ts';
import { LaneRunnerLevelBase } from './LaneRunnerLevelBase.ts';

/** A wall that nobody has answered stops when it has come so far. */
const LAST_CALL_SECONDS = 3.2;

/**
 * The scene tells what the walls bring. Lines are "begin", on a page of its own where it has one, "start" once somebody runs, "end", then "won" or "lost", each with
 * "_2" and "_3" where there is more to say, and people do "at_won" with a line.
 */
export class LaneStoryLevel<S extends Scene = Scene> extends LaneRunnerLevelBase<S> {
  protected readonly outcomes = {};
  protected override readonly follows = { talk: 'role' as NodeName<S> } as {
    readonly [bubble in NodeName<S>]?: NodeName<S>;
  };

  protected override readonly endsEarly: boolean = false;

  protected override async opening(): Promise<void> {
    await this.tell('begin', 'begin_2', 'begin_3');
    if (this.dict.has('page_begin')) await this.changeScene(() => this.setShown('page_begin', false));
    this.playAnimation(this.roleSpine, 'animation' as never);
    await super.opening();
  }

  override isQuestion(line: string): boolean {
    return line.startsWith('hint_');
  }

  /** To stay in the middle is never right, so there is time to read. */
  protected override approach(arrive: () => void): void {
    super.approach(arrive);
    const [step, answer] = [this.curStep, this.nextTouch()];
    this.after(LAST_CALL_SECONDS, () => {
      if (step === this.curStep && this._roleSeat === 0 && !this._sureFire) this.holdWall(answer);
    });
  }

  protected override wear(step: number, taken: 0 | 1 | 2 | undefined): void {
    this.setShown('msg', false);
    const looks = this.table.looks as Readonly<Record<string, Change>>;
    const look = looks[`${step}_${taken}`];
    if (look) this.change(this.roleSpine, look as Change<SlotsOf<S, 'mainRole' & NodeName<S>>>);
  }

  protected showResult(): void {
    this.moveFlag = false;
    this.copyLook(this.roleSpine, 'jiesuan' as NodeName<S>);
  }

  protected override async goToResult(): Promise<void> {
    await this.tell('end');
    await this.cut(...this.places, () => this.showResult());
  }

  protected override async winAnim(): Promise<void> {
    await this.goToResult();
    await this.tell('won', 'won_2', 'won_3', 'won_4');
    return this.win(0.5);
  }
  protected override async loseAnim(): Promise<void> {
    await this.goToResult();
    await this.tell('lost', 'lost_2', 'lost_3', 'lost_4');
  }
}
