import { ChapterLevelBase } from './ChapterLevelBase.ts';
import type scene from './Level-25678.scene.ts';

export default class Level25678 extends ChapterLevelBase<typeof scene> {
  protected override readonly captions = { 3: '十年后' };
}
