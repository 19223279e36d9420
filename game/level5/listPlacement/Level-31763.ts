import type scene from './Level-31763.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

/** The last customer comes when something in a basket peeps. */
export default class Level31763 extends ListPlacementLevelBase<typeof scene> {}
