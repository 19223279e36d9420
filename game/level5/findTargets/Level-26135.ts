import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-26135.scene.ts';

export default class Level26135 extends FindTargetsLevelBase<typeof scene> {}
