/*
 * Binds the scene type of level 26255 to the shared base class and adds no behaviour.
 */
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-26255.scene.ts';

export default class Level26255 extends FindTargetsLevelBase<typeof scene> {}
