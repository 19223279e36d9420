import type scene from './Level-30638.scene.ts';
import { SeatedPairJudgeLevelBase } from './SeatedPairJudgeLevelBase.ts';

export default class Level30638 extends SeatedPairJudgeLevelBase<typeof scene> {}
