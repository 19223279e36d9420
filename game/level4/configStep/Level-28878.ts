/*
 * Ties the door-check behaviour to this scene's types and adds nothing.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28878.scene.ts';

export default class Level28878 extends DoorCheckLevelBase<typeof scene> {}
