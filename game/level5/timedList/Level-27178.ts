/*
 * Gives the shared placing level the type of this scene.
 */
import type scene from './Level-27178.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level27178 extends PlacingLevelBase<typeof scene> {}
