/*
 * Ties the shared placing behaviour to this level's scene type.
 */
import type scene from './Level-27097.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level27097 extends PlacingLevelBase<typeof scene> {}
