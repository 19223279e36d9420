import type scene from './Level-27257.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

/** What three of them hide has to be lifted, and then they can't help it. */
export default class Level27257 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = {
    USlide4: { id: 4, swipe: 'up' },
    USlide6: { id: 6, swipe: 'up' },
    USlide7: { id: 7, swipe: 'up' },
    clickNameDialog: { does: () => this.#call() },
  } as const;

  /** If somebody was let in who shouldn't have been, there is a list first. Whoever has read it sees the boss. */
  protected override finish(): Promise<void> | void {
    if (!this.isLostInTheEnd) return super.finish();
    this.show('clickNameDialog');
    this.state = 'waitTouch';
  }
  #call(): void {
    this.hide('clickNameDialog');
    super.finish();
  }
}
