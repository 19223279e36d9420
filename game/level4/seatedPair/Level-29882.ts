import type scene from './Level-29882.scene.ts';
import { SeatedPairJudgeLevelBase } from './SeatedPairJudgeLevelBase.ts';

export default class Level29882 extends SeatedPairJudgeLevelBase<typeof scene> {}
