import { AskingLevelBase } from './AskingLevelBase.ts';
import type scene from './Level-30797.scene.ts';

export default class Level30797 extends AskingLevelBase<typeof scene> {}
