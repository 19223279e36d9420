/*
 * Puts level 27928 on the shared judging, with its own scene type.
 */
import type scene from './Level-27928.scene.ts';
import { SeatedPairJudgeLevelBase } from './SeatedPairJudgeLevelBase.ts';

export default class Level27928 extends SeatedPairJudgeLevelBase<typeof scene> {}
