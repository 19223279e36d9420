import type scene from './Level-27986.scene.ts';
import { PackingLevelBase } from './PackingLevelBase.ts';

/** Music plays while the fridge is packed. */
export default class Level27986 extends PackingLevelBase<typeof scene> {
  override onAssetLoadedAllFinishHandle(): void {
    super.onAssetLoadedAllFinishHandle();
    this.playLevelSound('bgm', true);
  }
}
