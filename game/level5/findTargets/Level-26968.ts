/*
 * Hands the hidden-money scene's type to the shared level class and leaves the rest to it.
 */
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-26968.scene.ts';

export default class Level26968 extends FindTargetsLevelBase<typeof scene> {}
