/*
 * Runs its scene with the inherited search, without steps of its own.
 */
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-26174.scene.ts';

export default class Level26174 extends FindTargetsLevelBase<typeof scene> {}
