import type scene from './Level-31765.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

/** Eight come by themselves. The ninth has good ears. */
export default class Level31765 extends ListPlacementLevelBase<typeof scene> {}
