import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29966.scene.ts';

export default class Level29966 extends DoorCheckLevelBase<typeof scene> {}
