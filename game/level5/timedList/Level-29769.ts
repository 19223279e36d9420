/*
 * Ties the placing level to its scene's type and adds nothing.
 */
import type scene from './Level-29769.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level29769 extends PlacingLevelBase<typeof scene> {}
