import type scene from './Level-30678.scene.ts';
import { SeatedPairJudgeLevelBase } from './SeatedPairJudgeLevelBase.ts';

export default class Level30678 extends SeatedPairJudgeLevelBase<typeof scene> {}
