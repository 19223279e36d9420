/*
 * Binds the inherited door-check behaviour to this scene's type and adds nothing.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-30111.scene.ts';

export default class Level30111 extends DoorCheckLevelBase<typeof scene> {}
