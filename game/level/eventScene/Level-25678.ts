import type scene from './Level-25678.scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

export default class Level25678 extends RegisterEventLevelBase<typeof scene> {
  protected override readonly captions = { 3: '十年后' };
}
