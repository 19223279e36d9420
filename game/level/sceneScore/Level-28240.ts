import type scene from './Level-28240.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level28240 extends MakeOverLevelBase<typeof scene> {}
