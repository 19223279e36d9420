/*
 * Runs the egg level on the shared door-check base, adding only its scene's type.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-30981.scene.ts';

export default class Level30981 extends DoorCheckLevelBase<typeof scene> {}
