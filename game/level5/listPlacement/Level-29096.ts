import type scene from './Level-29096.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

/** What goes on first is under what goes on last. */
export default class Level29096 extends ListPlacementLevelBase<typeof scene> {}
