import type scene from './Level-30176.scene.ts';
import { SeatedPairJudgeLevelBase } from './SeatedPairJudgeLevelBase.ts';

export default class Level30176 extends SeatedPairJudgeLevelBase<typeof scene> {}
