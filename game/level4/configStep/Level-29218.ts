/*
 * Ties the shared door-check level to this scene's types, adding nothing.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29218.scene.ts';

export default class Level29218 extends DoorCheckLevelBase<typeof scene> {}
