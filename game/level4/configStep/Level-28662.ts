import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28662.scene.ts';

export default class Level28662 extends DoorCheckLevelBase<typeof scene> {}
