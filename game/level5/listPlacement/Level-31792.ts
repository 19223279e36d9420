import type scene from './Level-31792.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

/** Thirteen guests, and the last one pays. */
export default class Level31792 extends ListPlacementLevelBase<typeof scene> {}
