/*
 * Overrides the opening: walkSk glides to x 190 first, then switches to 'animation', and only
 * after that does the inherited opening run.
 */
import type scene from './Level-30040.scene.ts';
import { WordGridLevelBase } from './WordGridLevelBase.ts';

export default class Level30040 extends WordGridLevelBase<typeof scene> {
  protected override async opening(): Promise<void> {
    await this.glide('walkSk', { x: 190 }, 1);
    this.playAnimation('walkSk', 'animation');
    await super.opening();
  }
}
