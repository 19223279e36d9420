/*
 * Binds the shared find-the-targets behaviour to this scene's type, adding nothing.
 */
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-31197.scene.ts';

export default class Level31197 extends FindTargetsLevelBase<typeof scene> {}
