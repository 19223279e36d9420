/*
 * Adds nothing to PlacingLevelBase but the type of its scene.
 */
import type scene from './Level-30395.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level30395 extends PlacingLevelBase<typeof scene> {}
