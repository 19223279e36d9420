import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-26324.scene.ts';

export default class Level26324 extends FindTargetsLevelBase<typeof scene> {}
