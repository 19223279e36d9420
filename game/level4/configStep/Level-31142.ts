/*
 * Binds the door check rules of the base class to this level's own scene.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-31142.scene.ts';

export default class Level31142 extends DoorCheckLevelBase<typeof scene> {}
