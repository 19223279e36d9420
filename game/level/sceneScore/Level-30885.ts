import type scene from './Level-30885.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level30885 extends MakeOverLevelBase<typeof scene> {}
