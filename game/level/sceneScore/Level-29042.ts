import type scene from './Level-29042.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level29042 extends MakeOverLevelBase<typeof scene> {}
