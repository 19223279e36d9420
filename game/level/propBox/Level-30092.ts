import type scene from './Level-30092.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** The bottle breaks two things, and is in his hand again. */
export default class Level30092 extends VisitorLevelBase<typeof scene> {
  override doubleTapSeconds = 0.8;
  override swipeReach = 100;
  protected override readonly deeds = { 9: () => this.putBack('jiu'), 11: () => this.putBack('jiu') };
}
