import type scene from './Level-27453.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level27453 extends MakeOverLevelBase<typeof scene> {}
