/*
 * Runs level 28824 entirely on DoorCheckLevelBase; the scene import supplies only a type.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28824.scene.ts';

export default class Level28824 extends DoorCheckLevelBase<typeof scene> {}
