import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-30805.scene.ts';

export default class Level30805 extends FindTargetsLevelBase<typeof scene> {}
