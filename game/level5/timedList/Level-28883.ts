/*
 * Ties the placing level to its scene's type and adds nothing.
 */
import type scene from './Level-28883.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level28883 extends PlacingLevelBase<typeof scene> {}
