/*
 * Joins this scene's type to the common placing behaviour, adding none itself.
 */
import type scene from './Level-30663.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level30663 extends PlacingLevelBase<typeof scene> {}
