import type scene from './Level-25706.scene.ts';
import { WordHalvesLevelBase } from './WordHalvesLevelBase.ts';

/** Sayings that sound as always, and all are about money. */
export default class Level25706 extends WordHalvesLevelBase<typeof scene> {}
