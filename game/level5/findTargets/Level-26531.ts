/*
 * Ties the shared find-targets base class to this scene's type.
 */
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-26531.scene.ts';

export default class Level26531 extends FindTargetsLevelBase<typeof scene> {}
