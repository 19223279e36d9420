import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-26753.scene.ts';

export default class Level26753 extends FindTargetsLevelBase<typeof scene> {}
