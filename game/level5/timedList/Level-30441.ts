/*
 * Gives the shared placing level the type of this scene and inherits all behaviour.
 */
import type scene from './Level-30441.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level30441 extends PlacingLevelBase<typeof scene> {}
