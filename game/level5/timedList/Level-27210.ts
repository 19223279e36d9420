/*
 * Hands the scene's type to the shared placing level.
 */
import type scene from './Level-27210.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level27210 extends PlacingLevelBase<typeof scene> {}
