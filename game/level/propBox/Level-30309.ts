import { BowlLevelBase } from './BowlLevelBase.ts';
import type scene from './Level-30309.scene.ts';

/** They don't say what they want; it can be seen. */
export default class Level30309 extends BowlLevelBase<typeof scene> {
  protected readonly orders = [
    [1, 3],
    [4, 6],
    [2, 3],
    [1, 4, 5],
  ];

  /** The last one who comes in has married him. */
  protected override async winAnim(): Promise<void> {
    this.state = 'over';
    await this.relieve('qizi');
    await super.winAnim();
  }
}
