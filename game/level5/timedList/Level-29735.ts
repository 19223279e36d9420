/*
 * Ties the placing level to its scene's type and adds nothing.
 */
import type scene from './Level-29735.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level29735 extends PlacingLevelBase<typeof scene> {}
