import type scene from './Level-29771.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level29771 extends MakeOverLevelBase<typeof scene> {}
