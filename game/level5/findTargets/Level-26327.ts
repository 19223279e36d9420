/*
 * Leaves the base class as it is; even the dragon's three taps are set in the scene.
 */
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-26327.scene.ts';

export default class Level26327 extends FindTargetsLevelBase<typeof scene> {}
