/*
 * Binds the shared find-the-targets level to this level's scene type, adding nothing.
 */
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-24642.scene.ts';

export default class Level24642 extends FindTargetsLevelBase<typeof scene> {}
