/*
 * Takes all its behaviour from the base class; the scene serves only as a type.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28879.scene.ts';

export default class Level28879 extends DoorCheckLevelBase<typeof scene> {}
