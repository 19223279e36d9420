/*
 * Binds the shared find-the-targets behaviour to this scene's type, adding nothing.
 */
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-31194.scene.ts';

export default class Level31194 extends FindTargetsLevelBase<typeof scene> {}
