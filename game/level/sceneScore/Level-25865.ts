import type scene from './Level-25865.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level25865 extends MakeOverLevelBase<typeof scene> {}
