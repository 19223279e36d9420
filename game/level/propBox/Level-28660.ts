import type scene from './Level-28660.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** The cartridge has to be blown into. Whoever puts it in before learns in the end what he has done. */
export default class Level28660 extends PropBoxLevelBase<typeof scene> {
  protected override readonly boxes = { kadai: { id: 12, tap: 30, stays: true } } as const;
  protected override readonly deeds = { 3: () => this.#dropScrews() };

  async #dropScrews(): Promise<void> {
    const { x, y } = this.at('luosi');
    await this.glide('luosi', { x, y: y - 50 }, 0.5);
    this.playFadeOutAnim('luosi');
  }
}
