import type scene from './Level-28549.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

/** Seven heroes, and each knows what suits him. */
export default class Level28549 extends ListPlacementLevelBase<typeof scene> {}
