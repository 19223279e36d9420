import type scene from './Level-29183.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

/** Everybody wears a piece of somebody else. */
export default class Level29183 extends ListPlacementLevelBase<typeof scene> {}
