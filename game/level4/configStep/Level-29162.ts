import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29162.scene.ts';

export default class Level29162 extends DoorCheckLevelBase<typeof scene> {}
