/*
 * Passes the scene's type to the base class, which holds the behaviour.
 */
import type scene from './Level-30665.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level30665 extends PlacingLevelBase<typeof scene> {}
