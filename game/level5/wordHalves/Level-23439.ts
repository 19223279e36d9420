import type scene from './Level-23439.scene.ts';
import { WordHalvesLevelBase } from './WordHalvesLevelBase.ts';

/** Each half has one that it belongs to. */
export default class Level23439 extends WordHalvesLevelBase<typeof scene> {}
