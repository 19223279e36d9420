import type scene from './Level-27567.scene.ts';
import { SeatedPairJudgeLevelBase } from './SeatedPairJudgeLevelBase.ts';

export default class Level27567 extends SeatedPairJudgeLevelBase<typeof scene> {}
