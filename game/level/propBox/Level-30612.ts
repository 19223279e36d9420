import type scene from './Level-30612.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

const FLUTE_SECONDS = 1;

/** He plays the flute, and then it is seen what the bride is. */
export default class Level30612 extends VisitorLevelBase<typeof scene> {
  protected override readonly deeds = { 3: () => this.#playFlute() };

  async #playFlute(): Promise<void> {
    this.playAnimation('nanSk', 'works_3');
    await this.wait(FLUTE_SECONDS);
    this.playAnimation('nanSk', 'animation');
  }
}
