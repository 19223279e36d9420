import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29182.scene.ts';

export default class Level29182 extends DoorCheckLevelBase<typeof scene> {}
