import type scene from './Level-27451.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

/** Nine ladies, and a room that gets emptier. */
export default class Level27451 extends ListPlacementLevelBase<typeof scene> {}
