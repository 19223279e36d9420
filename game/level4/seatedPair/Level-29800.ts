/*
 * Ties this level's scene type to the shared judging base, adding nothing.
 */
import type scene from './Level-29800.scene.ts';
import { SeatedPairJudgeLevelBase } from './SeatedPairJudgeLevelBase.ts';

export default class Level29800 extends SeatedPairJudgeLevelBase<typeof scene> {}
