/*
 * Ties the shared door-check level to this scene's type, and adds no behaviour.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-30035.scene.ts';

export default class Level30035 extends DoorCheckLevelBase<typeof scene> {}
