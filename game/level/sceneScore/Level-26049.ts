import type scene from './Level-26049.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level26049 extends MakeOverLevelBase<typeof scene> {}
