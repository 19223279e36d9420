import type scene from './Level-25706.scene.ts';
import { WordHalvesLevelBase } from './WordHalvesLevelBase.ts';

/** Words that sound alike, and the picture that comes of it. */
export default class Level25706 extends WordHalvesLevelBase<typeof scene> {}
