/*
 * Runs level 28827 entirely on DoorCheckLevelBase; the scene import supplies only a type.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28827.scene.ts';

export default class Level28827 extends DoorCheckLevelBase<typeof scene> {}
