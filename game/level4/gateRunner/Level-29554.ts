import { RunStoryLevel } from './RunStoryLevel.ts';

/** She dresses for her grandmother, and hands over the oranges herself. */
export default class Level29554 extends RunStoryLevel {
  protected override readonly deeds = { moveJu: { onto: 'apo', tip: 8 } } as never;

  protected override initAllEvent(): void {
    super.initAllEvent();
    this.addTouchEvent(this.named('moveJu'));
  }

  protected override async winAnim(): Promise<void> {
    await this.close('wonMap');
    await this.tell('won', 'won_2');
    this.show('moveJu' as never);
    this.state = 'waitTouch';
  }

  protected override finishCurStep(): void {
    if (this.completed.has('8')) this.win(0.5);
    else super.finishCurStep();
  }
}
