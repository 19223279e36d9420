import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-26752.scene.ts';

export default class Level26752 extends FindTargetsLevelBase<typeof scene> {}
