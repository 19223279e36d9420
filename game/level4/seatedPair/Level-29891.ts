import type scene from './Level-29891.scene.ts';
import { SeatedPairJudgeLevelBase } from './SeatedPairJudgeLevelBase.ts';

export default class Level29891 extends SeatedPairJudgeLevelBase<typeof scene> {}
