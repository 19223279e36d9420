/*
 * Runs level 28826 entirely on DoorCheckLevelBase; the scene import supplies only a type.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28826.scene.ts';

export default class Level28826 extends DoorCheckLevelBase<typeof scene> {}
