/*
 * Adds no rules; the scene serves only as a type.
 */
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-24654.scene.ts';

export default class Level24654 extends FindTargetsLevelBase<typeof scene> {}
