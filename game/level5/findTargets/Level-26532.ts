/*
 * Gives the shared find-targets behaviour the type of this scene.
 */
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-26532.scene.ts';

export default class Level26532 extends FindTargetsLevelBase<typeof scene> {}
