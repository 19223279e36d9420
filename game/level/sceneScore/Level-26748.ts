import type scene from './Level-26748.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level26748 extends MakeOverLevelBase<typeof scene> {}
