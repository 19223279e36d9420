/*
 * Connects the shared placing level with this scene's type, nothing more.
 */
import type scene from './Level-27180.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level27180 extends PlacingLevelBase<typeof scene> {}
