/*
 * Plays its scene by the rules of the base class alone, adding nothing.
 */
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-26136.scene.ts';

export default class Level26136 extends FindTargetsLevelBase<typeof scene> {}
