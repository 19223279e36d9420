import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-25733.scene.ts';

export default class Level25733 extends FindTargetsLevelBase<typeof scene> {}
