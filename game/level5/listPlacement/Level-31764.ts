import type scene from './Level-31764.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

/** Nine treasures, and one that grows. */
export default class Level31764 extends ListPlacementLevelBase<typeof scene> {}
