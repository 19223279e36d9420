/*
 * All behaviour comes from `PickTilesLevelBase`; this class only ties it to the scene's type.
 */
import type scene from './Level-28688.scene.ts';
import { PickTilesLevelBase } from './PickTilesLevelBase.ts';

export default class Level28688 extends PickTilesLevelBase<typeof scene> {}
