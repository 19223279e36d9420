/*
 * Gives the shared judging level this scene's names, at type level only.
 */
import type scene from './Level-28239.scene.ts';
import { SeatedPairJudgeLevelBase } from './SeatedPairJudgeLevelBase.ts';

export default class Level28239 extends SeatedPairJudgeLevelBase<typeof scene> {}
