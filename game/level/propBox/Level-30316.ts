import { BowlLevelBase } from './BowlLevelBase.ts';
import type scene from './Level-30316.scene.ts';

/** They say what they want, more or less. */
export default class Level30316 extends BowlLevelBase<typeof scene> {
  protected readonly orders = [
    [1, 2],
    [1, 3, 4],
    [5, 6],
    [1, 7, 8],
    [1, 2, 2],
  ];
}
