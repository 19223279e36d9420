/*
 * Plays the chart of the pilgrimage by the shared placing rules, unchanged.
 */
import type scene from './Level-25782.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level25782 extends PlacingLevelBase<typeof scene> {}
