/*
 * Runs level 27768 on the shared judging alone, typed by its scene.
 */
import type scene from './Level-27768.scene.ts';
import { SeatedPairJudgeLevelBase } from './SeatedPairJudgeLevelBase.ts';

export default class Level27768 extends SeatedPairJudgeLevelBase<typeof scene> {}
