import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29663.scene.ts';

export default class Level29663 extends DoorCheckLevelBase<typeof scene> {}
