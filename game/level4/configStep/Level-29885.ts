/*
 * Gives the level a class that adds nothing to its base but the scene's type.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29885.scene.ts';

export default class Level29885 extends DoorCheckLevelBase<typeof scene> {}
