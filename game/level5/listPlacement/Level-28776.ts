import type scene from './Level-28776.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

/** A towel, an umbrella and whatever else was in her handbag. */
export default class Level28776 extends ListPlacementLevelBase<typeof scene> {}
