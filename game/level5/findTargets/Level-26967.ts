/*
 * Binds the landscape scene's type to the shared level class; the rules of play come from there.
 */
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-26967.scene.ts';

export default class Level26967 extends FindTargetsLevelBase<typeof scene> {}
