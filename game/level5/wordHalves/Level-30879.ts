import type scene from './Level-30879.scene.ts';
import { WordHalvesLevelBase } from './WordHalvesLevelBase.ts';

export default class Level30879 extends WordHalvesLevelBase<typeof scene> {}
