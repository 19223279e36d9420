/*
 * Ties the shared find-the-targets level to this scene's type and adds no behaviour of its own.
 */
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-26933.scene.ts';

export default class Level26933 extends FindTargetsLevelBase<typeof scene> {}
