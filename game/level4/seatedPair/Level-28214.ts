/*
 * Binds the shared judging level to this scene's type; the type-only import loads nothing.
 */
import type scene from './Level-28214.scene.ts';
import { SeatedPairJudgeLevelBase } from './SeatedPairJudgeLevelBase.ts';

export default class Level28214 extends SeatedPairJudgeLevelBase<typeof scene> {}
