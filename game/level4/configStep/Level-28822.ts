import type scene from './Level-28822.scene.ts';
import { PairTestLevelBase } from './PairTestLevelBase.ts';

export default class Level28822 extends PairTestLevelBase<typeof scene> {
  protected override readonly isFree = true;
}
