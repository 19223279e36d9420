/*
 * Binds the shared find-targets behaviour to this scene's type.
 */
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-26533.scene.ts';

export default class Level26533 extends FindTargetsLevelBase<typeof scene> {}
