import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

/**
 * People pose for a photo, and every detail that is wrong is a part. Touches go on while they talk: a new line cuts the one
 * before it short. When the last line has ended, the photo is taken.
 */
export abstract class PhotoFixLevelBase<S extends Scene = Scene> extends PartInfoLevelBase<S> {
  /** Parts that still act or are spoken of. */
  #acting = 0;

  protected async initSk(): Promise<void> {
    this.updateProgress();
    await this.uncover();
    this.state = 'waitTouch';
  }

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

  protected async winAnim(): Promise<void> {
    await this.wait(0.5);
    for (const name of ['progress', 'lblTime']) this.setShown(name, false);
    this.setShown('shoot', true);
    this.playRemoteSound(AUDIO_URL.SHUTTER_SOUND);
    this.setShown('flash', true);
    this.playFadeOutAnim('flash' as NodeName<S>, 0.5);
    await this.wait(1.5);
    this.suc(2);
  }
}
