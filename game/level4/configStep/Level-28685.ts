import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-28685.scene.ts';

export default class Level28685 extends DoorCheckLevelBase<typeof scene> {}
