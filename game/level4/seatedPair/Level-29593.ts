/*
 * Fixes the shared judging level to this scene's type, without loading it.
 */
import type scene from './Level-29593.scene.ts';
import { SeatedPairJudgeLevelBase } from './SeatedPairJudgeLevelBase.ts';

export default class Level29593 extends SeatedPairJudgeLevelBase<typeof scene> {}
