import type scene from './Level-24920.scene.ts';
import { WordHalvesLevelBase } from './WordHalvesLevelBase.ts';

/** Figures that belong together, as everybody has learnt them. */
export default class Level24920 extends WordHalvesLevelBase<typeof scene> {}
