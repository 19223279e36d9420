import type { Scene } from '../../common/scene.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** People pose for a photo, and every detail that is wrong is a part. When the last line has ended, the photo is taken. */
export abstract class PhotoFixLevelBase<S extends Scene = Scene> extends PartInfoLevelBase<S> {
  protected override readonly loses: Losing = {};
  protected override readonly talksOn = true;

  protected override async initSk(): Promise<void> {
    this.showProgress();
    await this.uncover();
    this.state = 'waitTouch';
  }

  protected override async winAnim(): Promise<void> {
    await this.wait(0.5);
    for (const name of ['progress', 'lblTime']) this.setShown(name, false);
    this.setShown('shoot', true);
    this.flash();
    await this.wait(1.5);
    this.suc(2);
  }
}
