import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-26534.scene.ts';

/** She has a list, and he has two hands. */
export default class Level26534 extends FindTargetsLevelBase<typeof scene> {}
