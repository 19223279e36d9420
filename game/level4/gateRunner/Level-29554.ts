import { GateRunnerLevelBase } from './GateRunnerLevelBase.ts';
import type { Taken } from './run.ts';

const [LAST_WALL, ORANGES] = [7, 8];
const ORANGES_SLOT = `s${LAST_WALL}_1_0`;
const PATIENCE_SECONDS = 3;

/** She dresses for her grandmother, and has to hand over the oranges herself, if she has any. */
export default class Level29554 extends GateRunnerLevelBase {
  protected override readonly boxes = { moveJu: { onto: 'apo', id: ORANGES } };

  protected override initAllEvent(): void {
    super.initAllEvent();
    this.addBox(this.named('moveJu'));
  }

  /** Taking nothing counts as taking the wrong thing. */
  protected override wear(taken: Taken): void {
    super.wear(taken === 3 ? 2 : taken);
  }

  /** Grandmother sees how she looks, whatever it is. */
  async #visit(): Promise<void> {
    this.state = 'checkWin';
    await this.close('wonMap');
    const { shows } = this.story.wears[`${LAST_WALL}_1`]!;
    const hasOranges = this.figure('runner0').shownAlpha(shows[0]!) > 0;
    await this.tell('end');
    if (!hasOranges) {
      this.follow('end_2'); // grandmother comes out all the same
      await this.tell('bag');
      return this.finish();
    }
    this.show('moveJu');
    this.updataSlot('runner2', ORANGES_SLOT, 0); // it is the same bunch
    this.state = 'waitTouch'; // they can be handed over while she still speaks
    await this.tell('end_2');
    if (this.completed.has(ORANGES)) return;
    this.guide({ thing: this.named('moveJu'), gesture: 'carry', onto: this.named('apo') });
    for (let left = PATIENCE_SECONDS; left > 0 && !this.completed.has(ORANGES); left--) {
      this.setText('shu', `${left}`);
      await this.wait(1);
    }
    this.setText('shu', '');
    if (this.completed.has(ORANGES)) return;
    this.state = 'over';
    this.hide('moveJu');
    this.updataSlot('runner2', ORANGES_SLOT, 1);
    await this.wrong(ORANGES, ['kept']);
    await this.finish();
  }
  /** Grandmother waits for the oranges. */
  protected override get isComplete(): boolean {
    return false;
  }
  protected override finishCurStep(): void {
    this.setText('shu', '');
    if (this.completed.has(ORANGES)) this.#handOver();
    else if (this.curStep === LAST_WALL) this.#visit();
    else super.finishCurStep();
  }
  async #handOver(): Promise<void> {
    this.state = 'over';
    await this.tell(`${ORANGES}`);
    await this.finish();
  }
  protected override async winAnim(): Promise<void> {
    await this.tell('won', 'won_2');
    return this.suc(0.5);
  }
}
