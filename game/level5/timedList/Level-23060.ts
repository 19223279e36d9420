/*
 * Ties the shared placing level to this scene's type and adds nothing.
 */
import type scene from './Level-23060.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level23060 extends PlacingLevelBase<typeof scene> {}
