/*
 * Gives level 26256 the behaviour of the base class unchanged, typed by its own scene.
 */
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-26256.scene.ts';

export default class Level26256 extends FindTargetsLevelBase<typeof scene> {}
