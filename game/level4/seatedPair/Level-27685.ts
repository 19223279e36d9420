/*
 * Gives level 27685 the shared judging unchanged, typed by its own scene.
 */
import type scene from './Level-27685.scene.ts';
import { SeatedPairJudgeLevelBase } from './SeatedPairJudgeLevelBase.ts';

export default class Level27685 extends SeatedPairJudgeLevelBase<typeof scene> {}
