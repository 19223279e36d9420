/*
 * Supplies only the scene's type; the base class does the rest.
 */
import type scene from './Level-30539.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level30539 extends PlacingLevelBase<typeof scene> {}
