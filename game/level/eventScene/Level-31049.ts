import type scene from './Level-31049.scene.ts';
import { PickTilesLevelBase } from './PickTilesLevelBase.ts';

export default class Level31049 extends PickTilesLevelBase<typeof scene> {}
