/*
 * Binds the shared door-check behaviour to this scene's type and adds no members of its own.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28760.scene.ts';

export default class Level28760 extends DoorCheckLevelBase<typeof scene> {}
