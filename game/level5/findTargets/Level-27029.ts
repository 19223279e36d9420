import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-27029.scene.ts';

export default class Level27029 extends FindTargetsLevelBase<typeof scene> {}
