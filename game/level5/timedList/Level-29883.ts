import type scene from './Level-29883.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

/** The whole face is seen again before somebody judges it. */
export default class Level29883 extends PlacingLevelBase<typeof scene> {
  protected override async ending(): Promise<void> {
    await this.picture?.showAll();
    await super.ending();
  }
}
