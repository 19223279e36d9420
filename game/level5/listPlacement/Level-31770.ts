import type scene from './Level-31770.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

/** Nine great ideas, and what becomes of them. */
export default class Level31770 extends ListPlacementLevelBase<typeof scene> {}
