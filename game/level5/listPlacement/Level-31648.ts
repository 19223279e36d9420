import type scene from './Level-31648.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

/** One treasure each, and none of them is gold. */
export default class Level31648 extends ListPlacementLevelBase<typeof scene> {}
