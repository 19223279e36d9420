import type scene from './Level-26050.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level26050 extends MakeOverLevelBase<typeof scene> {}
