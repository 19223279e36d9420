import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29163.scene.ts';

export default class Level29163 extends DoorCheckLevelBase<typeof scene> {}
