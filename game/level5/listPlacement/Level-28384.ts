/*
 * Answers isInOrder with true whatever the list holds, so order can't hold this level back.
 */
import type scene from './Level-28384.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

export default class Level28384 extends ListPlacementLevelBase<typeof scene> {
  protected override get isInOrder(): boolean {
    return true;
  }
}
