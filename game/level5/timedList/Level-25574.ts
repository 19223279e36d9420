/*
 * Plays the scene of level 25574 by the shared placing rules and adds none of its own.
 */
import type scene from './Level-25574.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level25574 extends PlacingLevelBase<typeof scene> {}
