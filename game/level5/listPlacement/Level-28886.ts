/*
 * Binds the shared list placement level to this scene's type, adding nothing.
 */
import type scene from './Level-28886.scene.ts';
import { ListPlacementLevelBase } from './ListPlacementLevelBase.ts';

export default class Level28886 extends ListPlacementLevelBase<typeof scene> {}
