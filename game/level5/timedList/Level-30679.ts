/*
 * Connects the scene's type with the inherited placing behaviour.
 */
import type scene from './Level-30679.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level30679 extends PlacingLevelBase<typeof scene> {}
