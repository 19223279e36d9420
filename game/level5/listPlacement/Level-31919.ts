import type scene from './Level-31919.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

/** Whoever hears it knows what is wanted. */
export default class Level31919 extends ListPlacementLevelBase<typeof scene> {}
