/*
 * Binds the inherited door-check behaviour to this scene's names, with an empty body.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28934.scene.ts';

export default class Level28934 extends DoorCheckLevelBase<typeof scene> {}
