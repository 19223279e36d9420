import type scene from './Level-29828.scene.ts';
import { SeatedPairJudgeLevelBase } from './SeatedPairJudgeLevelBase.ts';

export default class Level29828 extends SeatedPairJudgeLevelBase<typeof scene> {}
