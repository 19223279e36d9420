/*
 * Gives level 29109 the inherited placement behaviour, typed by its scene.
 */
import type scene from './Level-29109.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

export default class Level29109 extends ListPlacementLevelBase<typeof scene> {}
