/*
 * Joins the nickname scene to PlacingLevelBase and changes nothing in it.
 */
import type scene from './Level-25573.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

export default class Level25573 extends PlacingLevelBase<typeof scene> {}
