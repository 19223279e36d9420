/*
 * Ties the shared judging class to level 27617's scene type and adds no behaviour.
 */
import type scene from './Level-27617.scene.ts';
import { SeatedPairJudgeLevelBase } from './SeatedPairJudgeLevelBase.ts';

export default class Level27617 extends SeatedPairJudgeLevelBase<typeof scene> {}
