/*
 * Binds the placing base class to this level's scene type, nothing more.
 */
import type scene from './Level-30880.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level30880 extends PlacingLevelBase<typeof scene> {}
