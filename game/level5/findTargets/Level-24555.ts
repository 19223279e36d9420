/*
 * Adds nothing to the base class but the type of its scene.
 */
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-24555.scene.ts';

export default class Level24555 extends FindTargetsLevelBase<typeof scene> {}
