import type scene from './Level-28867.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

/** Music plays while the pictures are taken. */
export default class Level28867 extends ListPlacementLevelBase<typeof scene> {
  override onAssetLoadedAllFinishHandle(): void {
    super.onAssetLoadedAllFinishHandle();
    this.playLevelSound('bgm', true);
  }
}
