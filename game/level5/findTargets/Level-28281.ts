import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-28281.scene.ts';

export default class Level28281 extends FindTargetsLevelBase<typeof scene> {}
