import type scene from './Level-26747.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

export default class Level26747 extends MakeOverLevelBase<typeof scene> {}
