/*
 * Runs one level on the shared door-check base, adding only its scene's type.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-30184.scene.ts';

export default class Level30184 extends DoorCheckLevelBase<typeof scene> {}
