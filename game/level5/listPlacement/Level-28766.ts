import type scene from './Level-28766.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

/** Six things, and each of them is something else in every act. */
export default class Level28766 extends ListPlacementLevelBase<typeof scene> {}
