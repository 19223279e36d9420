import { ChangePlacesLevelBase } from './ChangePlacesLevelBase.ts';
import type scene from './Level-31577.scene.ts';

/** Twelve animals in each other's places. */
export default class Level31577 extends ChangePlacesLevelBase<typeof scene> {}
