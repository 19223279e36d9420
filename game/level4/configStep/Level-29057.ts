import { DoorCheckLevelBase } from './DoorCheckLevelBase.ts';
import type scene from './Level-29057.scene.ts';

export default class Level29057 extends DoorCheckLevelBase<typeof scene> {}
