/*
 * Ties the shared judging level to this scene through its type alone.
 */
import type scene from './Level-29000.scene.ts';
import { SeatedPairJudgeLevelBase } from './SeatedPairJudgeLevelBase.ts';

export default class Level29000 extends SeatedPairJudgeLevelBase<typeof scene> {}
