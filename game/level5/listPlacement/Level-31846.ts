import type scene from './Level-31846.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

/** Ten lines, and each joins only two. */
export default class Level31846 extends ListPlacementLevelBase<typeof scene> {}
