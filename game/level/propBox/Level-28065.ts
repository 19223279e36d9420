import type scene from './Level-28065.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** Each tool has its spot. The rag has two, and is still a rag afterwards. */
export default class Level28065 extends PropBoxLevelBase<typeof scene> {
  override speed = 800;
  override doubleTapSeconds = 0.3;
  protected override readonly holdSeconds = 1.5;
  protected override readonly deeds = { 2: () => this.putBack('mabu'), 6: () => this.putBack('mabu') };
}
