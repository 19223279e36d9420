/*
 * Plays the wardrobe chart by the shared placing rules and adds nothing.
 */
import type scene from './Level-26756.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level26756 extends PlacingLevelBase<typeof scene> {}
