import type scene from './Level-29831.scene.ts';
import { SeatedPairJudgeLevelBase } from './SeatedPairJudgeLevelBase.ts';

export default class Level29831 extends SeatedPairJudgeLevelBase<typeof scene> {}
