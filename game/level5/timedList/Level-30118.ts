import { AskingLevelBase } from './AskingLevelBase.ts';
import type scene from './Level-30118.scene.ts';

export default class Level30118 extends AskingLevelBase<typeof scene> {}
