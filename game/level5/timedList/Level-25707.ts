/*
 * Plays the noodle story's chart by the shared placing rules, with nothing added.
 */
import type scene from './Level-25707.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level25707 extends PlacingLevelBase<typeof scene> {}
