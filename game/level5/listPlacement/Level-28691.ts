import type scene from './Level-28691.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

/** Eight old heroes, and what they have always carried. */
export default class Level28691 extends ListPlacementLevelBase<typeof scene> {}
