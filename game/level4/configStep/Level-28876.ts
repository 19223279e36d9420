/*
 * Binds the shared door-check level to this scene's type, unchanged.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28876.scene.ts';

export default class Level28876 extends DoorCheckLevelBase<typeof scene> {}
