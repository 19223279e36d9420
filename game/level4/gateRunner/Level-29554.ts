import { RunLevelBase } from './RunLevelBase.ts';

const [LAST_WALL, ORANGES] = [7, 8];
const PATIENCE_SECONDS = 3;

/** She dresses for her grandmother, and has to hand over the oranges herself, if she has any. */
export default class Level29554 extends RunLevelBase {
  protected override readonly deeds = { moveJu: { onto: 'apo', tip: ORANGES } } as never;

  protected override initAllEvent(): void {
    super.initAllEvent();
    this.addTouchEvent(this.named('moveJu'));
  }

  /** Grandmother sees how she looks, whatever it is. */
  protected override async finish(): Promise<void> {
    this.state = 'over';
    await this.close('wonMap');
    await this.tell('end', 'end_2');
    const { shows } = this.story.wears[`${LAST_WALL}_1`]!;
    if (this.figure('runner0' as never).shownAlpha(shows[0]!) === 0) return this.#judge();
    this.show('moveJu' as never);
    this.state = 'waitTouch';
    await this.wait(PATIENCE_SECONDS);
    if (this.completed.has(`${ORANGES}`)) return;
    this.state = 'over';
    await this.wrong(ORANGES);
    await this.#judge();
  }
  protected override finishCurStep(): void {
    if (this.completed.has(`${ORANGES}`)) this.#judge();
    else super.finishCurStep();
  }
  async #judge(): Promise<void> {
    this.state = 'over';
    if (this.isLostInTheEnd) return this.lose();
    await this.tell('won', 'won_2');
    return this.win(0.5);
  }
}
