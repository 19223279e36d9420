/*
 * Ties the shared placing level to this scene's type and adds nothing.
 */
import type scene from './Level-23441.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level23441 extends PlacingLevelBase<typeof scene> {}
