/*
 * Runs on the shared base alone, typed by its scene.
 */
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-27857.scene.ts';

export default class Level27857 extends FindTargetsLevelBase<typeof scene> {}
