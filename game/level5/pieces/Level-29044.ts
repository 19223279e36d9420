import type scene from './Level-29044.scene.ts';
import { PiecesLevelBase } from './PiecesLevelBase.ts';

/** The clock takes off from the table. */
export default class Level29044 extends PiecesLevelBase<typeof scene> {
  protected override async winAnim(): Promise<void> {
    await this.tell('win');
    this.setShown('traces', false);
    const rise = { y: 64 };
    await Promise.all([this.glide('slots', rise, 1), this.glide('after_win', rise, 1), this.tell('win_2')]);
  }
}
