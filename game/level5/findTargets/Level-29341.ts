import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-29341.scene.ts';

export default class Level29341 extends FindTargetsLevelBase<typeof scene> {}
