import type scene from './Level-27150.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level27150 extends MakeOverLevelBase<typeof scene> {}
