import type scene from './Level-30219.scene.ts';
import { SuitorsLevelBase } from './SuitorsLevelBase.ts';

export default class Level30219 extends SuitorsLevelBase<typeof scene> {}
