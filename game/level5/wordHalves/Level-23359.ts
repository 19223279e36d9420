import type scene from './Level-23359.scene.ts';
import { WordHalvesLevelBase } from './WordHalvesLevelBase.ts';

export default class Level23359 extends WordHalvesLevelBase<typeof scene> {}
