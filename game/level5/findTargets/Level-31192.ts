/*
 * Binds the shared find-the-targets behaviour to this scene's type, adding nothing.
 */
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-31192.scene.ts';

export default class Level31192 extends FindTargetsLevelBase<typeof scene> {}
