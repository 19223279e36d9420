import type scene from './Level-31676.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

/** Twelve animals, and a kitchen drawer. */
export default class Level31676 extends ListPlacementLevelBase<typeof scene> {}
