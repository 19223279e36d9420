import { RunStoryLevel } from './RunStoryLevel.ts';

const ORANGES = 8;
const PATIENCE_SECONDS = 3;

/** She dresses for her grandmother, and hands over the oranges herself. */
export default class Level29554 extends RunStoryLevel {
  protected override readonly deeds = { moveJu: { onto: 'apo', tip: ORANGES } } as never;

  protected override initAllEvent(): void {
    super.initAllEvent();
    this.addTouchEvent(this.named('moveJu'));
  }

  protected override async winAnim(): Promise<void> {
    await this.close('wonMap');
    await this.tell('won', 'won_2');
    this.show('moveJu' as never);
    this.state = 'waitTouch';
    await this.wait(PATIENCE_SECONDS);
    if (this.completed.has(`${ORANGES}`)) return;
    this.named('wonMap').active = false;
    await this.wrong(ORANGES);
    await this.lose();
  }

  protected override finishCurStep(): void {
    if (this.completed.has(`${ORANGES}`)) this.win(0.5);
    else super.finishCurStep();
  }
}
