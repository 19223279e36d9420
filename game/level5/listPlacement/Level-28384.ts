import type scene from './Level-28384.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

/** Each nickname is true, in the other sense. */
export default class Level28384 extends ListPlacementLevelBase<typeof scene> {}
