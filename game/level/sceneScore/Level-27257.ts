import type scene from './Level-27257.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level27257 extends MakeOverLevelBase<typeof scene> {}
