import type scene from './Level-26795.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level26795 extends MakeOverLevelBase<typeof scene> {}
