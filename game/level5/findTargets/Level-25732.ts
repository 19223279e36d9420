/*
 * Adds no rules; the scene serves only as a type.
 */
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-25732.scene.ts';

export default class Level25732 extends FindTargetsLevelBase<typeof scene> {}
