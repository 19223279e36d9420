import type scene from './Level-31860.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

/** By day they are furniture. */
export default class Level31860 extends ListPlacementLevelBase<typeof scene> {}
