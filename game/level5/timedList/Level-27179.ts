/*
 * Adds no behaviour to the shared base, just the scene's type.
 */
import type scene from './Level-27179.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level27179 extends PlacingLevelBase<typeof scene> {}
