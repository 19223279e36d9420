import type scene from './Level-31675.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

/** What somebody says he never does lies in the list, twice. */
export default class Level31675 extends ListPlacementLevelBase<typeof scene> {}
