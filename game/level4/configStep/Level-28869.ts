/*
 * Binds the shared door-check level to this scene's type, adding nothing.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28869.scene.ts';

export default class Level28869 extends DoorCheckLevelBase<typeof scene> {}
