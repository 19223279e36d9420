import type scene from './Level-31847.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

/** She knows what comes, and dresses for it. */
export default class Level31847 extends ListPlacementLevelBase<typeof scene> {}
