import type { Scene } from '../../common/scene.ts';
import { PartStoryLevelBase } from './PartStoryLevelBase.ts';

/** Touches go on while people talk: a new line cuts the one before it short. When the last one has ended, it is decided. */
export abstract class TalkOnLevelBase<S extends Scene = Scene> extends PartStoryLevelBase<S> {
  /** Parts that still act or are spoken of. */
  #acting = 0;

  /** What takes time before the line of a part: a tool at work, somebody who comes. */
  protected act(_id: number): Promise<void> | void {}

  protected override async partAnim(id: number): Promise<void> {
    this.state = 'waitTouch';
    this.updateProgress();
    this.#acting++;
    await this.act(id);
    await this.itemSound(id);
    this.#acting--;
    this.checkWin();
  }

  protected override checkWin(): void {
    if (this.#acting === 0 && this.state !== 'over') super.checkWin();
  }
}
