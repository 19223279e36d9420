/*
 * Runs level 28856 entirely on DoorCheckLevelBase; the scene import supplies only a type.
 */
import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28856.scene.ts';

export default class Level28856 extends DoorCheckLevelBase<typeof scene> {}
